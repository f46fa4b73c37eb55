/*
 * Takes one campaign of one film from locked to completed, and works out its price, duration and
 * hype. Initialize may unlock it, StartCampaign stamps the launch, and Tick calls FinishCampaign
 * once no time remains. The figures are computed at each read, so they follow the current bonuses;
 * what has to last is kept in the model. Load belongs after Initialize, because the saved state
 * replaces the one that Initialize set.
 */
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Campaigns;

public interface ICampaignsEventsListener
{
    void OnCampaignStarted(CampaignController campaign);

    void OnCampaignFinished(CampaignController campaign);
}

/// <summary>One way to advertise one film. It runs on the server's clock, so it goes on while the game is closed.</summary>
public sealed class CampaignController(
    CampaignModel model,
    ITimeService time,
    ICampaignsEventsListener listener,
    ICampaignsBonusService bonuses,
    CampaignSettings settings,
    EngineLog log)
{
    public CampaignModel Model { get; } = model;

    public string ID => Model.StaticModel.id;

    public bool IsLocked => Model.State == eCampaignState.LOCKED;

    public bool CanStart => Model.State == eCampaignState.NOT_STARTED;

    public bool InProgress => Model.State == eCampaignState.IN_PROGRESS;

    public bool IsFinished => Model.State == eCampaignState.COMPLETED;

    /// <summary>
    /// Decides which campaigns FilmCampaignSubController writes to the save.
    /// </summary>
    public bool IsLaunched => InProgress || IsFinished;

    /// <summary>Money.</summary>
    public float TotalCost => Math.Max(
        0, Model.StaticModel.baseCost * Model.FilmResourcePoints * settings.resourcePointsFactor - bonuses.GetCampaignCostBonus());

    /// <summary>Seconds. An upgrade that is bought while the campaign runs shortens it too.</summary>
    public int TotalTime => Math.Max(0, Model.StaticModel.baseDuration - bonuses.GetCampaignDurationRawBonus());

    /// <summary>
    /// The cast cuts off the fraction: a base of 10 with a bonus of 2.7 gives 12.
    /// </summary>
    public int TotalHype => (int)(Model.StaticModel.baseHype + bonuses.GetCampaignHypeRawBonus());

    /// <summary>
    /// Rounded down, while MaxHype is rounded up, so the range widens to whole numbers: a hype of
    /// 12 with factors 0.8 and 1.2 gives 9.6 and 14.4, thus 9 and 15.
    /// </summary>
    public int MinHype => (int)Math.Floor(ScaleHype(settings.hypeMinFactor));

    public int MaxHype => (int)Math.Ceiling(ScaleHype(settings.hypeMaxFactor));

    /// <summary>Seconds.</summary>
    public int RemainingTime => Model.State switch
    {
        eCampaignState.LOCKED or eCampaignState.NOT_STARTED => TotalTime,
        eCampaignState.IN_PROGRESS => Math.Max(0, Waits.Start(ref Model.StartTimestamp, time.RealTime) + TotalTime - time.RealTime),
        _ => 0,
    };

    public void Initialize()
    {
        if (bonuses.IsCampaignUnlocked(this))
            UnlockCampaign();
    }

    public void UnlockCampaign() => Model.UnlockCampaign();

    /// <summary>
    /// The points start at 0, which makes the base price 0 too, so they have to be set before
    /// TotalCost is shown or charged.
    /// </summary>
    public void SetResourcePoints(int points) => Model.FilmResourcePoints = points;

    /// <summary>Whoever calls has paid.</summary>
    public void StartCampaign()
    {
        if (!CanStart)
        {
            WarnOfState("start");
            return;
        }
        // The time and state must be set before the listener is told, because
        // CampaignsEventsListener saves the game at once and only launched campaigns go into the
        // save.
        Model.StartTimestamp = time.RealTime;
        Model.State = eCampaignState.IN_PROGRESS;
        listener.OnCampaignStarted(this);
    }

    public void FinishCampaign()
    {
        if (!InProgress)
        {
            WarnOfState("finish");
            return;
        }
        // Changed before the listener is told, because it saves the game. A save that still said
        // IN_PROGRESS would finish the campaign again after loading and give its hype twice.
        Model.State = eCampaignState.COMPLETED;
        listener.OnCampaignFinished(this);
    }

    public void Tick(float deltaTime)
    {
        // The state has to be checked as well, since RemainingTime is also 0 for a completed
        // campaign, and FinishCampaign would then log a warning at every tick.
        if (InProgress && RemainingTime == 0)
            FinishCampaign();
    }

    public FilmCampaignPersistentModel GeneratePersistentData() => Model.GeneratePersistentData();

    public void Load(FilmCampaignPersistentModel record, int filmId) => Model.Load(record, filmId);

    // In single precision 1.2 times 100 is a hair above 120, which would round up to 121.
    decimal ScaleHype(float factor) => (decimal)factor * TotalHype;

    void WarnOfState(string attempt) =>
        log.Warning($"Tried to {attempt} campaign {ID} of movie {Model.AssignedFilmID} but is not in a valid state ({Model.State})");
}
