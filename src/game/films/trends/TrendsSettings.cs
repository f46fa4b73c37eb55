namespace Orvanta.Kinetra.Modules.Trends;

/// <summary>How often fashions change, and how far.</summary>
public sealed class TrendsSettings
{
    /// <summary>Seconds from one change to the next.</summary>
    public int trendsChangeTime { get; init; }

    public float minTrendValue { get; init; }

    public float maxTrendValue { get; init; }
}
