/*
 * Lets a state machine act on one slot of a zone or ask about it. Each action finds its slot from
 * zoneId and slotId through the base class, does its work in OnEnter and finishes in the same
 * call, also when there is no slot. Those that change a slot go through WithSlot, which logs a
 * missing one; those that ask answer with an event, a stored variable or both.
 */
using System.Numerics;

namespace Orvanta.Zones;

/// <summary>A step that concerns one place in one zone.</summary>
public abstract class ZoneSlotAction : ZoneStateBaseAction
{
    public Setting<string> zoneId { get; init; }

    public Setting<int> slotId { get; init; }

    protected SlotController? FindSlot() => FindSlot(zoneId.Value, slotId.Value);

    /// <summary>Does something with the place, or tells that it isn't there.</summary>
    protected void WithSlot(string verb, Action<SlotController> act)
    {
        // FindSlot also gives null for an unknown zone and logs nothing then, so this message is
        // the one that reports it.
        if (FindSlot() is { } slot)
            act(slot);
        else
            Log.Error($"Unable to {verb} slot {slotId.Value}. No slot found with that id in zone {zoneId.Value}");
        // Finishes on failure too, so that a missing slot doesn't hold up the state machine.
        Finish();
    }
}

public sealed class ZoneAssignSlot : ZoneSlotAction
{
    public Setting<int> idToAssign { get; init; }

    /// <summary>
    /// Whether the slot is free isn't asked here; ZoneCanUseSlot can be run first for that.
    /// </summary>
    protected override void OnEnter() => WithSlot("assign", slot => slot.Associate(idToAssign.Value));
}

public sealed class ZoneFreeSlot : ZoneSlotAction
{
    protected override void OnEnter() => WithSlot("free", slot => slot.Free());
}

public sealed class ZoneReachSlot : ZoneSlotAction
{
    protected override void OnEnter() => WithSlot("reach", slot => slot.OnPersonReachesSlot());
}

public sealed class ZoneLeaveSlot : ZoneSlotAction
{
    protected override void OnEnter() => WithSlot("leave", slot => slot.OnPersonLeavesSlot());
}

public sealed class ZoneCanUseSlot : ZoneSlotAction
{
    public string? yesEvent { get; init; }

    public string? noEvent { get; init; }

    protected override void OnEnter()
    {
        // A missing slot or zone counts as one that can't be used, and sends noEvent.
        SendEvent(FindSlot() is { CanStartUsing: true } ? yesEvent : noEvent);
        Finish();
    }
}

public sealed class ZoneGetSlotAnimation : ZoneSlotAction
{
    public Variable<string>? storeAnimationName { get; init; }

    protected override void OnEnter()
    {
        // The animation name belongs to BaseSlotView. With another kind of view, or none, the
        // variable keeps its value.
        if (FindSlot()?.view is BaseSlotView view)
            storeAnimationName?.Value = view.animationName;
        Finish();
    }
}

public sealed class ZoneGetSlotAssociatedId : ZoneSlotAction
{
    public Variable<int>? storeAssociatedId { get; init; }

    public string? onAssociatedIdFoundEvent { get; init; }

    public string? onNoAssociatedIdFoundEvent { get; init; }

    protected override void OnEnter()
    {
        // A free slot, a missing slot and a taken slot without a person all come down to
        // NO_PERSON_ID, so one comparison decides below.
        var holder = FindSlot() is { IsFree: false } slot ? slot.PersonId : SlotModel.NO_PERSON_ID;
        // NO_PERSON_ID is not stored; the variable then keeps what it had.
        if (holder != SlotModel.NO_PERSON_ID)
            storeAssociatedId?.Value = holder;
        SendEvent(holder != SlotModel.NO_PERSON_ID ? onAssociatedIdFoundEvent : onNoAssociatedIdFoundEvent);
        Finish();
    }
}

public sealed class ZoneGetSlotWorldPoint : ZoneSlotAction
{
    public Variable<Vector3>? storeWorldPoint { get; init; }

    public Variable<Quaternion>? storeRotation { get; init; }

    protected override void OnEnter()
    {
        // No event tells whether a view was found. Without one, both variables stay unchanged.
        if (FindSlot()?.view is { } view)
        {
            storeWorldPoint?.Value = view.Position;
            storeRotation?.Value = view.Rotation;
        }
        Finish();
    }
}

public sealed class ZoneGetLinkedSlotId : ZoneSlotAction
{
    public Variable<int>? storeLinkedSlotId { get; init; }

    public string? onLinkedSlotEvent { get; init; }

    public string? onNoLinkedSlotEvent { get; init; }

    protected override void OnEnter()
    {
        // Null if the slot is missing, names no dependency, or names one that its zone doesn't
        // have; all three send onNoLinkedSlotEvent.
        var linked = FindLinkedSlot(zoneId.Value, slotId.Value);
        if (linked is not null)
            storeLinkedSlotId?.Value = linked.model.id;
        SendEvent(linked is not null ? onLinkedSlotEvent : onNoLinkedSlotEvent);
        Finish();
    }
}
