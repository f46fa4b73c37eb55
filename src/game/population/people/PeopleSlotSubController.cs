using Orvanta.Core;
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

    /// <summary>Chooses by lot. Where there is nothing to choose from, the person keeps what it has.</summary>
    public void LockAnyOf(IEnumerable<SlotController> slots, Random random)
    {
        SlotController[] choice = [.. slots];
        if (choice.Length > 0)
            LockSlot(random.Pick(choice));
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
