namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>The upgrades that a building sells at its present level.</summary>
public sealed class UpgradeTierModel(UpgradeTierStaticModel staticModel, OrderedDictionary<string, UpgradeController> upgrades)
{
    int currentTierIndex;

    public UpgradeTierStaticModel staticModel { get; } = staticModel;

    public IReadOnlyList<UpgradeController> Upgrades { get; } = [.. upgrades.Values];

    /// <summary>Prizes are given in order; -1 before the first.</summary>
    public int LastGivenPrize { get; set; } = -1;

    /// <summary>Entering a tier silently completes what the tiers before had to sell.</summary>
    public int CurrentTierIndex
    {
        get => currentTierIndex;
        set
        {
            currentTierIndex = value;
            foreach (var upgrade in Upgrades)
            {
                upgrade.model.currentTierIndex = value;
                upgrade.SetLevel(Math.Max(upgrade.Level, upgrade.GetCurrentTierMinimumLevel()));
            }
        }
    }

    public UpgradeController? FindUpgrade(string upgradeId) => upgrades.GetValueOrDefault(upgradeId);
}
