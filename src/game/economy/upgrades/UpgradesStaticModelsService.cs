/*
 * Reads tier and upgrade designs from the game data, asking it again on each access instead of
 * keeping the dictionaries.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Finds the upgrades in the studio's game data.</summary>
public sealed class UpgradesStaticModelsService(KinetraGameStaticModel gameData) : IUpgradesStaticModelsService
{
    public IReadOnlyDictionary<string, UpgradeTierStaticModel> Tiers => gameData.improvementTiers;

    public IReadOnlyDictionary<string, UpgradeStaticModel> Upgrades => gameData.upgrades;

    public UpgradeTierStaticModel? FindTier(string tierId)
    {
        // When the id is unknown, tier is null: the error is logged and the caller receives that
        // null.
        if (!Tiers.TryGetValue(tierId, out var tier))
            Debug.LogError("#Upgrades# No Upgrade tier with id " + tierId + " found in game data");
        return tier;
    }
}
