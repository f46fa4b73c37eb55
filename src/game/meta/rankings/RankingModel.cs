/*
 * Holds the rows of a leader board beside the player's own position and score, and enumerates the
 * rows in list order without sorting them.
 */
using System.Collections;
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>One leader board, best player first.</summary>
[JsonObject]
public sealed class RankingModel : IRankingModel
{
    public List<RankingItemModel> ranking = [];

    public int position { get; set; }

    /// <summary>The player's own.</summary>
    public int score { get; set; }

    public int GetRankingCount() => ranking.Count;

    public RankingItemModel GetRankingItem(int index) => ranking[index];

    /// <summary>
    /// Json.NET would treat an enumerable class as an array; the JsonObject attribute keeps the
    /// named members.
    /// </summary>
    public IEnumerator<RankingItemModel> GetEnumerator() => ranking.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

public sealed class RankingItemModel : IModel
{
    public string id_user = "";
    public string nick = "";
    public int ranking_score;

    /// <summary>
    /// Another name for id_user, left out of the JSON so that the value isn't written twice.
    /// </summary>
    [JsonIgnore]
    public string Id
    {
        get => id_user;
        set => id_user = value;
    }
}
