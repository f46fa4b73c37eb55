namespace Orvanta.Kinetra.Modules.Wages;

/// <summary>The rhythm of the studio's business.</summary>
public sealed class WagesSettings
{
    /// <summary>Seconds from one balance to the next.</summary>
    public int wagesTickTime { get; init; } = 60;
}
