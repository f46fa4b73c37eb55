namespace Orvanta.Kinetra.Modules.Away;

/// <summary>What the studio has earned without the player, who hasn't collected it yet. It is part of the save.</summary>
public sealed class WelcomeReward
{
    public const int NotMultiplied = 1;

    /// <summary>Before the multiplier.</summary>
    public double money;

    public int multiplier = NotMultiplied;

    /// <summary>The whole absence, also beyond the limit.</summary>
    public int secondsAway;

    /// <summary>The absence was longer, by whole hours, than the studio goes on by itself.</summary>
    public bool isCutShort;

    public bool IsMultiplied => multiplier != NotMultiplied;

    public double Total => money * multiplier;
}
