/*
 * Load gives the zones their records through the persistence service and then works out passive
 * income; Save collects the records again under model.id.
 */
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Stores the city's buildings by their ids. A lot on which nothing happens has no record.</summary>
public interface IZonesSystemSaveService
{
    void Load(IReadOnlyDictionary<string, KinetraZonePersistentModel> zonePersistentModels);

    Dictionary<string, KinetraZonePersistentModel> Save();
}

public sealed class ZonesSystemSaveService(
    IZonesSystem zones, KinetraZonePersistenceService persistence, IKinetraPathfindingSystem paths, ZonesPassiveIncomeService incomes)
    : IZonesSystemSaveService
{
    public void Load(IReadOnlyDictionary<string, KinetraZonePersistentModel> zonePersistentModels)
    {
        // Goes by zones, not records: a zone without a record stays as it is, and a record without
        // a zone is skipped.
        foreach (var zone in zones.Find<KinetraZoneController>(_ => true))
            if (zonePersistentModels.TryGetValue(zone.model.id, out var saved))
                paths.WithoutScans(() => persistence.Load(zone, saved));
        // Must follow the loop, since income is entered for built zones and loading restores what
        // is built.
        incomes.RefreshAll();
    }

    /// <summary>
    /// Ids must be unique, as ToDictionary throws on a second equal key.
    /// </summary>
    public Dictionary<string, KinetraZonePersistentModel> Save() => zones
        .Find<KinetraZoneController>(zone => zone.IsBuilt || zone.IsBuilding)
        .ToDictionary(zone => zone.model.id, SaveZone);

    public KinetraZonePersistentModel SaveZone(KinetraZoneController zone) => persistence.Save(zone);
}
