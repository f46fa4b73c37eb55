namespace Orvanta.Core;

/// <summary>How the program's core behaves when the player is away or plays elsewhere.</summary>
public sealed class KernelSettings
{
    /// <summary>Seconds away after which the game starts anew.</summary>
    public float maxMinimizedDuration { get; init; } = 60;

    /// <summary>Seconds without a touch after which the game counts as left alone.</summary>
    public float maxInactivityDuration { get; init; } = 60;

    /// <summary>A call refused because the player plays on another device never tells its caller.</summary>
    public bool BlockCallOnInvalidSession { get; init; } = true;
}
