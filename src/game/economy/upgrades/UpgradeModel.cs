namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>An upgrade as a building has it.</summary>
public sealed class UpgradeModel(UpgradeStaticModel staticModel)
{
    public UpgradeStaticModel staticModel { get; } = staticModel;

    public int level { get; set; }

    /// <summary>Which of the building's tiers sets the bounds of the level.</summary>
    public int currentTierIndex { get; set; }
}
