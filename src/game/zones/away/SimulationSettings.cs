namespace Orvanta.Kinetra.Modules.Away;

/// <summary>How long a studio goes on by itself.</summary>
public sealed class SimulationSettings
{
    /// <summary>Hours of absence that count.</summary>
    public int baseAFKTimeInHours { get; init; } = 2;

    /// <summary>Seconds: whoever comes back sooner has missed nothing.</summary>
    public int minTimeToSimulate { get; init; } = 1;
}
