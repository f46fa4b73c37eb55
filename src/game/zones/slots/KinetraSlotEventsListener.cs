using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Nobody has to be told who stands where: it can be seen.</summary>
public sealed class KinetraSlotEventsListener : ISlotEventsListener
{
    public void OnSlotAssigned(SlotController slot) { }

    public void OnSlotFreed(SlotController slot) { }
}
