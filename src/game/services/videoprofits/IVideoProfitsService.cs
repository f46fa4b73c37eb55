namespace Orvanta.Kinetra.Modules.VideoProfits;

/// <summary>The higher income that lasts a while after each video, and the actor who joins for three videos in a day.</summary>
public interface IVideoProfitsService
{
    int CurrentDailyWatches { get; }

    /// <summary>The day that the watches are counted for. Its number changes at midnight UTC, but is not the calendar's.</summary>
    int CountedDay { get; }

    bool IsDailyBonusAvailable { get; }

    bool IsDailyBonusClaimed { get; }

    bool IsActive { get; }

    /// <summary>In seconds.</summary>
    float RemainingTime { get; }

    float SecondsPerStep { get; }

    /// <summary>Seconds until midnight UTC; 0 while the daily bonus hasn't been claimed.</summary>
    float TimeForReset { get; }

    /// <summary>What any income is multiplied by now.</summary>
    float IncomeFactor { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>The seconds that can be gathered at most.</summary>
    float GetProfitsMaxTime();

    /// <summary>The part of the income that comes on top, while active.</summary>
    float GetProfitsBonus();

    void ResetDailyWatches();

    /// <summary>A video has been watched.</summary>
    void AddStep();

    /// <summary>Does nothing unless the bonus is available.</summary>
    void ClaimDailyBonus();

    /// <summary>A record of another day keeps only its remaining time. The away simulation takes the time away off afterwards.</summary>
    void Load(VideoProfitsPersistentModel? persistentModel);
}

public interface IVideoProfitsEventsListener
{
    void OnStepAdded();

    void OnDailyReset();

    void OnDailyBonusClaimed();

    void OnBonusExpired();
}

public interface IVideoProfitsStaticModelsService
{
    IReadOnlyDictionary<string, VideoProfitsStaticModel> VideoProfits { get; }
}
