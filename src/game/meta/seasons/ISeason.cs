namespace Orvanta.Core.Game.Base.Model.Seasons;

public enum ESeasonMode { Synchronous, Asynchronous }

public enum ESeasonPeriod { DAILY, WEEKLY, MONTHLY }

/// <summary>A recurring time in which players compete in rankings. It enumerates the rewards that it pays in the end.</summary>
public interface ISeason : IModel, IEnumerable<ISeasonReward>
{
    SeasonStaticModel Template { get; }

    ESeasonMode Mode { get; }

    bool ReduceEloOnRestart { get; }

    /// <summary>Rewards whose id contains it belong to the season.</summary>
    string PrizesPrefix { get; }

    ESeasonPeriod Period { get; }

    string MessagesLanguageKey { get; }

    bool DeleteRankingOnRestart { get; }

    int RestartBaseElo { get; }

    float RestartEloFactor { get; }

    int RankingsCount { get; }

    int RewardCount { get; }

    /// <summary>Seconds at the start of each period in which the competition hasn't begun yet.</summary>
    int PreSeasonDuration { get; }

    void AssociateWith(SeasonStaticModel template);

    /// <summary>Empty outside the list.</summary>
    string GetRankingName(int rankingPosition);

    bool IsWeekDayIgnored(int dayIndex);

    void AddReward(ISeasonReward? reward);

    bool HasReward(ISeasonReward? reward);
}

public delegate ISeason SeasonFactory();
