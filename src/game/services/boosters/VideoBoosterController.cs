using Orvanta.Core;
using static Orvanta.Kinetra.Modules.VideoBoosters.VideoBoosterModel;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>One offer of a reward for a video: it waits, becomes available, and is claimed or dismissed.</summary>
public abstract class VideoBoosterController(KinetraVideoBoosterModel model)
{
    /// <summary>How often whoever shows an offer asks whether it still holds.</summary>
    public const float SecondsBetweenLooks = .5f;

    public KinetraVideoBoosterModel Model { get; } = model;

    public IVideoBoosterView? View { get; private set; }

    public VideoBoosterStaticModel StaticModel => Model.VideoBoosterStaticModel;

    public eVideoBoosterType Type => StaticModel.type;

    public bool IsAvailable => Model.status == eStatus.AVAILABLE;

    public abstract string RewardIconName { get; }

    /// <summary>What research and upgrades multiply a reward by.</summary>
    protected float BonusFactor => 1 + BonusService.GetVideoBoosterBonus();

    [Inject]
    IVideoBoosterEventsListener Listener { get; set; } = null!;

    [Inject]
    IVideoBoosterBonusService BonusService { get; set; } = null!;

    public void Initialize()
    {
        Restart();
        InitializeInternal();
    }

    public void Restart()
    {
        Model.RestartDelay();
        (Model.status, Model.timeElapsed) = (eStatus.NONE, 0);
        RestartInternal();
    }

    public void Dispose()
    {
        (Model.status, Model.timeElapsed) = (eStatus.NONE, 0);
        DisposeInternal();
    }

    public void BindView(IVideoBoosterView? view) => View = view;

    public void Tick(float deltaTime)
    {
        if (Model.status != eStatus.NONE)
            return;
        Model.timeElapsed += deltaTime;
        if (Model.timeElapsed >= Model.Delay && CanBecomeAvailable())
            SetAsAvailable();
    }

    public bool CanBecomeAvailable() => CanBecomeAvailableInternal();

    public void SetAsAvailable()
    {
        if (IsAvailable)
            return;
        Model.status = eStatus.AVAILABLE;
        View?.Show();
        Listener.OnVideoBoosterAvailable(this);
    }

    public void Claim()
    {
        if (!IsAvailable)
            return;
        Model.status = eStatus.CLAIMED;
        Model.RestartDelay();
        ClaimInternal();
        View?.Hide();
        Listener.OnVideoBoosterClaimed(this);
    }

    public void Dismiss()
    {
        if (Model.status == eStatus.DISMISSED)
            return;
        Model.status = eStatus.DISMISSED;
        Model.RestartDelay();
        View?.Hide();
        Listener.OnVideoBoosterDismissed(this);
    }

    /// <summary>Lets an offer find whom it can help now, and withdraws it when there is nobody. False if it is gone.</summary>
    public bool Settle()
    {
        FindReward();
        if (IsAvailable && !CanBecomeAvailable())
            Dismiss();
        return IsAvailable;
    }

    public abstract float GetRewardAmount();

    public virtual string FormatReward(float reward) => "+" + reward.ToDotSeparated("N0");

    protected virtual bool CanBecomeAvailableInternal() => true;

    /// <summary>Looks for what the booster can bring now, unless it knows already.</summary>
    protected virtual void FindReward() { }

    protected abstract void ClaimInternal();

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    /// <summary>Works out the reward.</summary>
    protected virtual void RestartInternal() { }
}

/// <summary>A booster whose reward goes to one film.</summary>
public interface IFilmVideoBoosterController
{
    int FilmID { get; }
}
