namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Follows how a building's upgrades complete their tier, and which prizes that has earned.</summary>
public sealed class UpgradeTierController : IUpgradeEventsListener
{
    readonly IUpgradeTierEventsListener listener;

    public UpgradeTierController(UpgradeTierModel model, string zoneId, IUpgradeTierEventsListener listener)
    {
        (this.model, this.zoneId, this.listener) = (model, zoneId, listener);
        foreach (var upgrade in model.Upgrades)
            upgrade.eventsListener = this;
    }

    public UpgradeTierModel model { get; }

    public string zoneId { get; }

    public UpgradeController? GetUpgrade(string upgradeId) => model.FindUpgrade(upgradeId);

    /// <summary>0 to 1; a tier without levels to sell is complete.</summary>
    public float GetProgress()
    {
        var span = model.Upgrades.Sum(upgrade => upgrade.CurrentTierSpan);
        return span == 0 ? 1 : (float)model.Upgrades.Sum(upgrade => upgrade.CurrentTierLevel) / span;
    }

    /// <summary>The prize that is due, or -1. A later one waits until those before it have been given.</summary>
    public int GetPendingPrizeIndex()
    {
        var next = model.LastGivenPrize + 1;
        var thresholds = model.staticModel.progressPrizes;
        return next < thresholds.Length && GetProgress() >= thresholds[next] ? next : -1;
    }

    public void OnUpgradeLevelUp(UpgradeController upgrade) => listener.OnUpgradeTierProgress(GetProgress(), upgrade);

    public UpgradeTierPersistentModel Save() =>
        new() { id = model.staticModel.id, upgrades = [.. model.Upgrades.Select(upgrade => upgrade.Save())] };

    public void Load(UpgradeTierPersistentModel record)
    {
        if (record.id != model.staticModel.id)
            return;
        foreach (var saved in record.upgrades)
            GetUpgrade(saved.id)?.Load(saved);
    }
}
