namespace Orvanta.Kinetra.Modules.VideoBoosters;

public enum eVideoBoosterType { UNKNOWN, SOFT_CURRENCY, HARD_CURRENCY, MORE_HYPE, MORE_RESOURCES }

/// <summary>A reward that is offered for watching a video.</summary>
public class VideoBoosterStaticModel
{
    public string id = "";

    /// <summary>Seconds until the offer comes.</summary>
    public float defaultDelay;

    public eVideoBoosterType type;
    public string icon = "";
}

/// <summary>An offer of the film studio: its luck decides how much it brings and when. The lists go tier by tier.</summary>
public sealed class KinetraVideoBoosterStaticModel : VideoBoosterStaticModel
{
    /// <summary>Percent.</summary>
    public float[] probabilities = [];

    public float[] minAmount = [];
    public float[] maxAmount = [];

    /// <summary>Seconds until the offer comes, at least.</summary>
    public float[] minWaitTime = [];

    public float[] maxWaitTime = [];

    /// <summary>Seconds that the offer may be late before it is dropped.</summary>
    public float maxInactiveTime;
}
