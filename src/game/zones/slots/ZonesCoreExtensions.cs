/*
 * Returns the first slot that passes the filter, in sequence order, or null.
 */
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

public static class ZonesCoreExtensions
{
    public static SlotController? FindSlot(this IEnumerable<SlotController> slots, Predicate<SlotController> filter) =>
        slots.FirstOrDefault(slot => filter(slot));
}
