using Newtonsoft.Json;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

/// <summary>How long a ranking counts as fresh.</summary>
public sealed class RankingSettings
{
    public float expirationDuration { get; init; } = 1800;
}

/// <inheritdoc/>
/// <remarks>Replies are read onto it: a ranking that arrives replaces the one of its id, the others stay.</remarks>
[JsonObject(MemberSerialization.OptIn)]
public class RankingController<TRanking>(RankingSettings settings, CallFactory callFactory, GameTime time) : IRankingController
    where TRanking : class, IRankingModel
{
    readonly Dictionary<string, double> lastRefresh = [];

    [JsonProperty]
    public Dictionary<string, TRanking> rankings
    {
        get;
        set
        {
            foreach (var (id, ranking) in value)
                (field[id], lastRefresh[id]) = (ranking, time.RealTimeSinceStart);
        }
    } = [];

    public IRankingModel? GetRanking(string rankingId) => rankings.GetValueOrDefault(rankingId);

    public bool IsRankingExpired(string rankingId) =>
        !lastRefresh.TryGetValue(rankingId, out var refreshed) || time.RealTimeSinceStart - refreshed >= settings.expirationDuration;

    public void RefreshRanking(string rankingId, Action? successCallback = null, Action? errorCallback = null) =>
        callFactory.Create<CallRefreshRanking>().Call(_ => successCallback?.Invoke(), _ => errorCallback?.Invoke());
}

/// <summary>The controller of a game whose rankings carry nothing of their own.</summary>
public sealed class RankingController(RankingSettings settings, CallFactory callFactory, GameTime time)
    : RankingController<RankingModel>(settings, callFactory, time);
