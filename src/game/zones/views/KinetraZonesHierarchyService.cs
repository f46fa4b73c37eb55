using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Tells every workplace in which building it lies, as the scene has it. Only then is anything shown.</summary>
public sealed class KinetraZonesHierarchyService(IZonesSystem zonesSystem) : IZonesHierarchyService
{
    public void ResolveHierarchy()
    {
        var zones = zonesSystem.Find(_ => true);
        foreach (var zone in zones)
            zonesSystem.FindParentZoneInScene(zone)?.Hierarchy.Add(zone);
        foreach (var zone in zones)
            zone.ShowViewCurrentLevel();
    }
}
