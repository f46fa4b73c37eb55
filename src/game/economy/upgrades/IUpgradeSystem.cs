namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Makes upgrades from what designers have written. An id that nobody has written gives nothing.</summary>
public interface IUpgradeSystem
{
    UpgradeTierController? Create(string tierId, string parentZoneId, IUpgradeTierEventsListener listener);

    UpgradeController? Create(string upgradeId, string parentZoneId);
}

/// <summary>Knows the design data of upgrades.</summary>
public interface IUpgradesStaticModelsService
{
    IReadOnlyDictionary<string, UpgradeTierStaticModel> Tiers { get; }

    IReadOnlyDictionary<string, UpgradeStaticModel> Upgrades { get; }

    UpgradeTierStaticModel? FindTier(string tierId);
}
