namespace Orvanta.Core;

/// <summary>The leader boards that the server computes.</summary>
public interface IRankingController
{
    /// <summary>Null until the server has sent it.</summary>
    IRankingModel? GetRanking(string rankingId);

    bool IsRankingExpired(string rankingId);

    /// <summary>Asks for new rankings; the server decides which ones it sends.</summary>
    void RefreshRanking(string rankingId, Action? successCallback = null, Action? errorCallback = null);
}

public interface IRankingModel : IEnumerable<RankingItemModel>
{
    /// <summary>Where the player stands.</summary>
    int position { get; set; }

    int GetRankingCount();

    RankingItemModel GetRankingItem(int index);
}
