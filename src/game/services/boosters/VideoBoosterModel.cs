namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Where one offer stands.</summary>
public class VideoBoosterModel(VideoBoosterStaticModel staticModel)
{
    public eStatus status;

    /// <summary>Seconds of play that the booster has waited.</summary>
    public float timeElapsed;

    /// <summary>A booster is <see cref="NONE"/> while it waits.</summary>
    public enum eStatus { NONE, AVAILABLE, CLAIMED, DISMISSED }

    public VideoBoosterStaticModel VideoBoosterStaticModel => staticModel;

    /// <summary>Seconds until the offer is made.</summary>
    public float Delay { get; protected set; }

    public virtual void RestartDelay() => (timeElapsed, Delay) = (0, staticModel.defaultDelay);
}

/// <summary>Wait and amount come from the same draw: within a tier, the longer wait brings the larger reward.</summary>
public sealed class KinetraVideoBoosterModel(KinetraVideoBoosterStaticModel design, Random random) : VideoBoosterModel(design)
{
    int currentTier;
    float currentRandomLerp;

    public override void RestartDelay()
    {
        (currentTier, currentRandomLerp) = (design.CalculateRandomTier(random), random.NextSingle());
        Delay = design.GetDelay(currentTier, currentRandomLerp);
    }

    public float GetAmount() => design.GetAmount(currentTier, currentRandomLerp);

    public bool NeedsAutoDismiss() => timeElapsed >= design.maxInactiveTime + Delay;
}
