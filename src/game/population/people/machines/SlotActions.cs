/*
 * Lets a person claim a place around its building, act there and give it up again. The steps hand
 * the place on through the person's Slot, which holds one at a time, so a search has to come
 * before the use. Each step finishes as soon as it is entered, and a search without success raises
 * no event; HasSlotAssigned is there to ask.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Chooses one of the fitting places in and around the person's building, and keeps it.</summary>
public sealed class FindSlotInAssignedZone : PeopleControllerStateAction
{
    public eSlotType typeToFind { get; init; }

    /// <summary>A place that the person holds already counts as free.</summary>
    public bool needToBeFree { get; init; } = true;

    /// <summary>Whoever holds a fitting place doesn't change it for another.</summary>
    public bool keepsOwnSlot { get; init; }

    public bool needsToCanStartUsing { get; init; }

    public bool findSlotInChildren { get; init; }

    public bool findSlotInParent { get; init; }

    public bool needsToHaveDependenciesReady { get; init; }

    public bool mustSlotOwnerZoneBeBuilt { get; init; }

    [Inject]
    Random Random { get; set; } = null!;

    protected override void OnEnter()
    {
        // The person's own place has to pass the same tests, so whoever holds a place of another
        // type searches again even with keepsOwnSlot.
        var stays = keepsOwnSlot && PeopleController.Slot.CurrentLockedSlot is { } own && Fits(own);
        // Without a building or a fitting place, the person keeps what it holds, even if that
        // doesn't fit.
        if (Zone is not null && !stays)
            PeopleController.Slot.LockAnyOf(FindSlots(Zone).Where(Fits), Random);
        Finish();
    }

    /// <summary>
    /// Of the parent only its own places are added, not those of its other children.
    /// </summary>
    IEnumerable<SlotController> FindSlots(ZoneController zone)
    {
        var slots = findSlotInChildren ? FindSlotsWithin(zone) : zone.Slots.Slots;
        return findSlotInParent && zone.Hierarchy.ParentZone is KinetraZoneController parent ? slots.Concat(parent.Slots.Slots) : slots;
    }

    /// <summary>
    /// Calls itself for each child, so places at any depth below the zone are found.
    /// </summary>
    static IEnumerable<SlotController> FindSlotsWithin(ZoneController zone) =>
        zone.Slots.Slots.Concat(zone.Hierarchy.Children.SelectMany(FindSlotsWithin));

    /// <summary>
    /// The type always counts; each of the other tests applies only while its switch is on.
    /// </summary>
    bool Fits(SlotController slot) =>
        slot.Type == (int)typeToFind
        && (!needToBeFree || slot.IsFree || slot.PersonId == PeopleController.model.id)
        && (!needsToCanStartUsing || slot.CanStartUsing)
        && (!needsToHaveDependenciesReady || slot.HasDependenciesReady)
        && (!mustSlotOwnerZoneBeBuilt || slot.ownerZone.IsBuilt);
}

public sealed class FreeCurrentSlot : PeopleControllerStateAction
{
    protected override void OnEnter()
    {
        PeopleController.Slot.FreeCurrentSlot();
        Finish();
    }
}

public sealed class HasSlotAssigned : ConditionalPeopleControllerAction
{
    /// <summary>
    /// Makes the same test as UseSlotAction, so a yes means that the place can be used there.
    /// </summary>
    protected override bool Condition => PeopleController.Slot.CurrentLockedSlot?.view is KinetraSlotView;
}

/// <summary>Takes the place that the person holds, and does there what is done there.</summary>
public abstract class UseSlotAction<TPerson> : PeopleControllerStateAction<TPerson>, IPeopleAnimationEventsListener
    where TPerson : KinetraPeopleController
{
    /// <summary>Sends "ANIMATION_FINISHED" when the person has done it once.</summary>
    public bool waitForAnimationFinishedEvent { get; init; }

    /// <summary>
    /// OnEnter has called Finish long before the animation ends, so a state that is to last until
    /// then has to wait for this event.
    /// </summary>
    void IPeopleAnimationEventsListener.OnAnimationFinished()
    {
        if (waitForAnimationFinishedEvent)
            PeopleController.SendEvent("ANIMATION_FINISHED");
    }

    protected override void OnEnter()
    {
        if (PeopleController.Slot.CurrentLockedSlot?.view is KinetraSlotView place)
        {
            // A remote point, where the place has one, decides where the person stands and looks.
            var point = (place.remotePoint ?? place.Object).Transform;
            PeopleController.Navigation.Teleport(point.Position, point.Rotation);
            var animation = ChooseAnimation(place);
            if (animation != "")
                PeopleController.Animation.PlayAnimation(animation, this);
        }
        Finish();
    }

    protected virtual string ChooseAnimation(KinetraSlotView place) => place.GetAnimation();
}

public sealed class UseAssignedSlot : UseSlotAction<KinetraPeopleController>;
