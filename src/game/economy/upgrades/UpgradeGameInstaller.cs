/*
 * Supplies the design data of upgrades and the rule for when one may rise, and registers both with
 * the container. UpgradesStaticModelsService reads tiers and upgrades from the game data on each
 * access. UpgradeRequisitesService looks up the parent zone and, for a studio zone, compares the
 * statistics with the goals set for the level.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Finds the upgrades in the studio's game data.</summary>
public sealed class UpgradesStaticModelsService(KinetraGameStaticModel gameData) : IUpgradesStaticModelsService
{
    public IReadOnlyDictionary<string, UpgradeTierStaticModel> Tiers => gameData.improvementTiers;

    public IReadOnlyDictionary<string, UpgradeStaticModel> Upgrades => gameData.upgrades;

    public UpgradeTierStaticModel? FindTier(string tierId)
    {
        // A failed lookup leaves tier null, and that null is returned after the error is logged,
        // so callers must check for it.
        if (!Tiers.TryGetValue(tierId, out var tier))
            Debug.LogError("#Upgrades# No Upgrade tier with id " + tierId + " found in game data");
        return tier;
    }
}

/// <summary>Tells whether a building's upgrade may rise to a level.</summary>
public interface IUpgradeRequisitesService
{
    /// <summary>
    /// The level is looked up in PrerequisitesByLevel exactly as passed. Price and tier bounds play
    /// no part here; UpgradeController.CanLevelUp answers for those.
    /// </summary>
    bool MeetRequirements(string parentId, UpgradeController upgrade, int level);
}

/// <inheritdoc/>
public sealed class UpgradeRequisitesService(IStatisticsSystem statistics, IZonesSystem zones) : IUpgradeRequisitesService
{
    /// <summary>Upgrades outside the studio's own buildings may always rise.</summary>
    public bool MeetRequirements(string parentId, UpgradeController upgrade, int level) =>
        zones.Find(parentId) is not IStudioZone || statistics.Meet(upgrade.PrerequisitesByLevel, level);
}

public sealed class UpgradeGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IUpgradeRequisitesService, UpgradeRequisitesService>();
        builder.BindSingle<IUpgradesStaticModelsService, UpgradesStaticModelsService>();
    }
}
