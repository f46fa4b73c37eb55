namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Hears when an upgrade has risen.</summary>
public interface IUpgradeEventsListener
{
    void OnUpgradeLevelUp(UpgradeController upgrade);
}

/// <summary>Hears how far a tier has come each time one of its upgrades has risen.</summary>
public interface IUpgradeTierEventsListener
{
    void OnUpgradeTierProgress(float progress, UpgradeController upgrade);
}
