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

    /// <summary>The last tier gets whatever the probabilities leave of 100 percent.</summary>
    public int CalculateRandomTier(Random random)
    {
        var (draw, sum) = (100 * random.NextSingle(), 0f);
        for (var tier = 0; tier < probabilities.Length; tier++)
            if ((sum += probabilities[tier]) >= draw)
                return tier;
        return probabilities.Length - 1;
    }

    /// <param name="random">0 to 1.</param>
    public float GetDelay(int tier, float random) => float.Lerp(minWaitTime[tier], maxWaitTime[tier], random);

    /// <inheritdoc cref="GetDelay"/>
    public float GetAmount(int tier, float random) => float.Lerp(minAmount[tier], maxAmount[tier], random);
}
