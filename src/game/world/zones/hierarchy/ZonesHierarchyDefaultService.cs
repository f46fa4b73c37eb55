/*
 * Adds each zone to the hierarchy of the parent found for it in the scene, and shows the current
 * level of zones whose template isn't loaded manually.
 */
namespace Orvanta.Zones;

public sealed class ZonesHierarchyDefaultService(IZonesSystem zonesSystem) : IZonesHierarchyService
{
    public void ResolveHierarchy()
    {
        foreach (var zone in zonesSystem.Find(_ => true))
        {
            zonesSystem.FindParentZoneInScene(zone)?.Hierarchy.Add(zone);
            if (!zone.model.template.manualLoad)
                zone.ShowViewCurrentLevel();
        }
    }
}
