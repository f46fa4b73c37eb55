/*
 * Counts the videos watched in a day and the time of higher income they bring. AddStep raises
 * both, Tick takes time off and notices a new day, and ClaimDailyBonus uses up the day's bonus.
 * The listener is called after the state has changed, so the screens it refreshes read the new
 * values. Before Initialize and after Dispose the numbers of a default model apply.
 */
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.VideoProfits;

/// <inheritdoc/>
public sealed class VideoProfitsService(
    IVideoProfitsStaticModelsService staticModels, IVideoProfitsEventsListener listener, ITimeService time) : IVideoProfitsService
{
    public const int WatchesForDailyBonus = 3;

    const string MODEL_ID = "VIDEO_PROFITS";

    VideoProfitsStaticModel staticModel = new();

    /// <summary>A float of some hours is too coarse to take a single frame off.</summary>
    double remainingTime;

    public int CurrentDailyWatches { get; private set; }

    public int CountedDay { get; private set; }

    /// <summary>
    /// True from the third video until the claim; further videos change nothing about it.
    /// </summary>
    public bool IsDailyBonusAvailable => CurrentDailyWatches >= WatchesForDailyBonus && !IsDailyBonusClaimed;

    public bool IsDailyBonusClaimed { get; private set; }

    public bool IsActive => RemainingTime > 0;

    public float RemainingTime => (float)remainingTime;

    public float SecondsPerStep => staticModel.timePerStep;

    /// <summary>
    /// At 22:30 it is 5400.
    /// </summary>
    public float TimeForReset => IsDailyBonusClaimed ? (float)(Now.Date.AddDays(1) - Now).TotalSeconds : 0;

    /// <summary>
    /// With a bonus of 0.5 this is 1.5 while active.
    /// </summary>
    public float IncomeFactor => IsActive ? 1 + GetProfitsBonus() : 1;

    /// <summary>Counted from the year 1, as saved day numbers are.</summary>
    DateTime Now => DateTime.MinValue.AddSeconds(time.RealTime);

    public void Initialize() => staticModel = staticModels.VideoProfits.GetValueOrDefault(MODEL_ID) ?? new();

    public void Dispose() => staticModel = new();

    public float GetProfitsMaxTime() => staticModel.timeLimit;

    public float GetProfitsBonus() => staticModel.bonus;

    public void Tick(float deltaTime)
    {
        // Days of the year start at 1, so a CountedDay still at 0 also begins a day at the first
        // Tick.
        if (CountedDay != Now.DayOfYear)
            BeginDay();
        if (!IsActive)
            return;
        AddTime(-deltaTime);
        // Reached only if there was time left before, so each expiry is reported once.
        if (!IsActive)
            listener.OnBonusExpired();
    }

    public void AddStep()
    {
        CurrentDailyWatches++;
        // The limit may cut this: with 21000 of 21600 seconds gathered, a step of 1800 adds only
        // 600, but the video still counts for the daily bonus.
        AddTime(SecondsPerStep);
        listener.OnStepAdded();
    }

    public void ClaimDailyBonus()
    {
        if (!IsDailyBonusAvailable)
            return;
        // Set before the call, because the listener starts a save that must contain the claim.
        IsDailyBonusClaimed = true;
        listener.OnDailyBonusClaimed();
    }

    public void ResetDailyWatches()
    {
        (CountedDay, CurrentDailyWatches, IsDailyBonusClaimed) = (Now.DayOfYear, 0, false);
        listener.OnDailyReset();
    }

    public void Load(VideoProfitsPersistentModel? persistentModel)
    {
        if (persistentModel is { } saved && saved.dayOfYear == Now.DayOfYear)
            (CountedDay, CurrentDailyWatches, IsDailyBonusClaimed) = (saved.dayOfYear, saved.dailyWatches, saved.bonusClaimed);
        else
            ResetDailyWatches();

        remainingTime = persistentModel?.remainingTime ?? 0;
        // No video was watched here; the call makes the listener refresh the header and the offers
        // for the loaded state, and save.
        if (IsActive || CurrentDailyWatches > 0)
            listener.OnStepAdded();
    }

    /// <summary>Midnight takes nothing from a player: videos that have brought no bonus yet count for the new day's.</summary>
    void BeginDay()
    {
        if (IsDailyBonusClaimed)
            ResetDailyWatches();
        // Without a claim only the day changes: two videos from before midnight stay, and one more
        // makes the bonus available.
        CountedDay = Now.DayOfYear;
    }

    /// <summary>
    /// Keeps the time between 0 and the limit, so neither a long frame nor many videos can carry it
    /// beyond.
    /// </summary>
    void AddTime(float seconds) => remainingTime = Math.Clamp(remainingTime + seconds, 0, staticModel.timeLimit);
}
