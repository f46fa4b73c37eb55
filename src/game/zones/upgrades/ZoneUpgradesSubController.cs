using Orvanta.Kinetra.Modules.Upgrades;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What can be improved in a building: the tier of its present level, and one thing that is bought with gems.</summary>
public sealed class ZoneUpgradesSubController(
    KinetraZoneController zone, IUpgradeSystem upgradeSystem, IKinetraZonesEventsListener listener)
    : KinetraZoneSubController(zone), IZoneUpgrades, IUpgradeTierEventsListener, IUpgradeEventsListener
{
    /// <summary>Made anew, not changed, when the building enters another tier.</summary>
    public UpgradeTierController? Tier { get; private set; }

    public UpgradeController? PremiumUpgrade { get; private set; }

    public bool HasTier => Tier is not null;

    public IReadOnlyList<UpgradeController> Upgrades => Tier?.model.Upgrades ?? [];

    /// <summary>0 to 1; without a tier there is nothing left to improve.</summary>
    public float Progress => Tier?.GetProgress() ?? 1;

    public bool TierIsAtMax => Progress == 1;

    /// <summary>Nothing ever keeps a building from being improved inside.</summary>
    public bool CanInteriorBeUpgraded() => true;

    public void Initialize()
    {
        CreateTier();
        CreateSpecialUpgrades();
    }

    /// <summary>Lets a building that has risen enter the tier of its new level.</summary>
    public void RefreshTier()
    {
        if (Tier is not null && Tier.model.CurrentTierIndex != zone.CurrentTierIndex)
            CreateTier();
    }

    public void SetLastPrizeGiven(int prizeIndex) => Tier?.model.LastGivenPrize = prizeIndex;

    public void Load(KinetraZonePersistentModel? persistentModel)
    {
        if (persistentModel is null)
            return;
        if (Tier is not null)
        {
            CreateTier();
            Tier?.Load(persistentModel.tier);
        }
        if (persistentModel.premiumUpgrade is { } saved)
            PremiumUpgrade?.Load(saved);
    }

    public UpgradeTierPersistentModel GenerateTierPersistentData() => Tier?.Save() ?? new();

    public UpgradePersistentModel? GeneratePremiumUpgradePersistentData() => PremiumUpgrade?.Save();

    void IUpgradeTierEventsListener.OnUpgradeTierProgress(float progress, UpgradeController upgrade)
    {
        listener.OnUpgradeLevelUp(zone, upgrade);
        zone.Usage.RefreshUsageEffects();
    }

    void IUpgradeEventsListener.OnUpgradeLevelUp(UpgradeController upgrade)
    {
        if (upgrade is { IsPremium: true, Level: > 0 })
            zone.View?.ActivePremiumUpgrade();
    }

    void CreateTier()
    {
        var index = zone.CurrentTierIndex;
        Tier = zone.StaticModel.tiers is { } tiers && index < tiers.Length
            ? upgradeSystem.Create(tiers[index], zone.model.id, this)
            : null;
        Tier?.model.CurrentTierIndex = index;
    }

    void CreateSpecialUpgrades()
    {
        PremiumUpgrade = upgradeSystem.Create(zone.StaticModel.premiumUpgrade, zone.model.id);
        PremiumUpgrade?.eventsListener = this;
    }
}
