using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>The one place that a person keeps for itself.</summary>
public sealed class PeopleSlotSubController(KinetraPeopleModel person)
{
    public SlotController? CurrentLockedSlot { get; private set; }

    public void LockSlot(SlotController slot)
    {
        FreeCurrentSlot();
        CurrentLockedSlot = slot;
        slot.Associate(person.id);
    }

    public void FreeCurrentSlot()
    {
        CurrentLockedSlot?.Free();
        CurrentLockedSlot = null;
    }

    /// <summary>Frees a place only if it is this person who holds it.</summary>
    public void TryFreeSlot(SlotController slot)
    {
        if (slot == CurrentLockedSlot)
            CurrentLockedSlot = null;
        if (slot.PersonId == person.id)
            slot.Free();
    }
}
