using Orvanta.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>The one place that somebody holds.</summary>
public sealed class PeopleSlotSubController(PeopleController people)
{
    public SlotController? CurrentLockedSlot { get; private set; }

    /// <summary>Gives up the place held before.</summary>
    public void LockSlot(SlotController slot)
    {
        FreeCurrentSlot();
        CurrentLockedSlot = slot;
        slot.Associate(people.model.id);
    }

    public void FreeCurrentSlot()
    {
        CurrentLockedSlot?.Free();
        CurrentLockedSlot = null;
    }
}
