/*
 * Builds upgrade controllers from design data, singly or for a whole tier. The tier overload calls
 * the single one for each listed id and passes the result, in design order, to
 * UpgradeTierController, which makes itself the listener of each upgrade.
 */
namespace Orvanta.Kinetra.Modules.Upgrades;

public sealed class UpgradeSystem(
    IUpgradesStaticModelsService designs, Func<string, UpgradeModel, UpgradeController> createController, EngineLog log) : IUpgradeSystem
{
    public UpgradeTierController? Create(string tierId, string parentZoneId, IUpgradeTierEventsListener listener)
    {
        if (designs.FindTier(tierId) is not { } design)
            return null;

        var upgrades = new OrderedDictionary<string, UpgradeController>();
        // Add would throw on a repeated id, so repeats are skipped, as are ids for which Create
        // gives null: a, a, b becomes a, b.
        foreach (var upgradeId in design.upgrades)
            if (!upgrades.ContainsKey(upgradeId) && Create(upgradeId, parentZoneId) is { } upgrade)
                upgrades.Add(upgradeId, upgrade);
        return new UpgradeTierController(new UpgradeTierModel(design, upgrades), parentZoneId, listener);
    }

    public UpgradeController? Create(string upgradeId, string parentZoneId)
    {
        // An empty id is passed over silently, while an unknown one is logged below.
        if (upgradeId == "")
            return null;
        if (designs.Upgrades.TryGetValue(upgradeId, out var design))
            return createController(parentZoneId, new UpgradeModel(design));
        log.Error("#Upgrades# Tried to retrieve static model with id " + upgradeId + " but none was found");
        return null;
    }
}
