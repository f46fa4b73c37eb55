namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>Turns one designed reward into its effect on a film in production.</summary>
public interface IRewardApplicator
{
    /// <summary>Whether it acts when the option is chosen.</summary>
    bool IsInstantReward { get; }

    /// <summary>Whether paparazzi amplify a value above 0, rather than one below.</summary>
    bool IsPositiveReward { get; }

    void ApplyInstantly(int filmId);

    float GetRewardValue(int filmId);

    /// <summary>The value with its sign, as the player reads it.</summary>
    string GetReadableValue(int filmId);
}

/// <summary>A reward that waits for a film's release. Its value follows the cast.</summary>
public sealed class SpecialEventRewardModel(int filmId, SpecialEventRewardStaticModel staticModel, IRewardApplicator applicator)
{
    public SpecialEventRewardStaticModel StaticModel { get; } = staticModel;

    public float GetRewardValue() => applicator.GetRewardValue(filmId);
}

/// <summary>Hands out what comes of the player's answer.</summary>
public interface ISpecialEventRewardsService
{
    void Initialize();

    /// <summary>The reward must exist.</summary>
    IRewardApplicator GetApplicator(string rewardId);

    /// <summary>Applies the rewards of the selected option to the event's film, in their order.</summary>
    void ApplyInstantRewards(SpecialEventController specialEvent);
}
