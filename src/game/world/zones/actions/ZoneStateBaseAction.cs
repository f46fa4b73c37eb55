/*
 * Gives zone actions their injected services and the lookups they share. Slots are found by way of
 * ZonesSystem and the zone's slot sub-controller; zones are first gathered in a list, from which
 * Choose takes one. A failed lookup comes back as null or an empty list, so each action decides
 * what that means.
 */
using Orvanta.Core;

namespace Orvanta.Zones;

/// <summary>A step in which somebody looks for a zone or uses a place in one.</summary>
public abstract class ZoneStateBaseAction : StateAction
{
    [Inject]
    protected IZonesSystem ZonesSystem { get; private set; } = null!;

    [Inject]
    protected Random Random { get; private set; } = null!;

    [Inject]
    protected EngineLog Log { get; private set; } = null!;

    /// <summary>
    /// An unknown zone gives null silently; a known zone without that slot also logs an error.
    /// </summary>
    protected SlotController? FindSlot(string zoneId, int slotId)
    {
        if (ZonesSystem.Find(zoneId) is not { } zone)
            return null;
        var slot = zone.Slots.FindSlot(slotId);
        if (slot is null)
            Log.Error($"Unable to find slot {slotId} from zone {zoneId}");
        return slot;
    }

    /// <summary>
    /// The dependency is a slot id within the slot's own zone, so no second zone is looked up.
    /// </summary>
    protected SlotController? FindLinkedSlot(string zoneId, int slotId) =>
        FindSlot(zoneId, slotId) is { view.SlotDependency: { } dependency } slot ? slot.ownerZone.Slots.FindSlot(dependency) : null;

    protected ZoneController? FindZoneOfType(string zoneType, bool selectRandom) =>
        Choose(ZonesSystem.Find(zone => zone.model.template.zoneType == zoneType), selectRandom);

    protected List<ZoneController> FindChildZones(string parentZoneId, string childType) =>
        ZonesSystem.Find(parentZoneId)?.Hierarchy.Find(child => child.IsBuilt && child.model.template.zoneType == childType) ?? [];

    /// <summary>
    /// The empty list is handled first, so neither Pick nor the index meets one. Without
    /// selectRandom the first in the list wins, which for a search of the city is the zone made
    /// earliest.
    /// </summary>
    protected ZoneController? Choose(List<ZoneController> zones, bool selectRandom) => zones switch
    {
        [] => null,
        _ when selectRandom => Random.Pick(zones),
        _ => zones[0],
    };
}
