namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Turns one building into its record, and back.</summary>
public sealed class KinetraZonePersistenceService
{
    public KinetraZonePersistentModel Save(KinetraZoneController zone) => new()
    {
        id = zone.model.id,
        templateId = zone.ID,
        level = zone.Level,
        buildJob = zone.Build.Save(),
        tier = zone.Upgrades.GenerateTierPersistentData(),
        premiumUpgrade = zone.Upgrades.GeneratePremiumUpgradePersistentData(),
    };

    public void Load(KinetraZoneController zone, KinetraZonePersistentModel persistentModel) => LoadGenericData(zone, persistentModel);

    /// <summary>What every building has, whatever its kind; so far no kind has more.</summary>
    public void LoadGenericData(KinetraZoneController zone, KinetraZonePersistentModel persistentModel) => zone.Load(persistentModel);
}
