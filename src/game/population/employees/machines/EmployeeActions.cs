/*
 * Supplies the steps and questions from which the employees' state machines are built. A question
 * turns its Condition into the YesEvent or NoEvent that the graph names; the steps that override
 * OnEnter do their work at once and call Finish. They share two things through the controller: the
 * associated zone, and the slot it has locked. So a zone has to be assigned before a slot is
 * sought, and a slot locked before it is used.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>A step that only employees take.</summary>
public abstract class EmployeeControllerStateAction : PeopleControllerStateAction<EmployeeController>
{
    /// <summary>
    /// Null without a locked slot, and also at a slot whose view is no EmployeeSlotView, such as a
    /// plain resting place. The steps below then change nothing.
    /// </summary>
    protected EmployeeSlotView? Workplace => PeopleController.Slot.CurrentLockedSlot?.view as EmployeeSlotView;
}

/// <summary>A question that only employees ask themselves.</summary>
public abstract class EmployeeConditionalControllerAction : ConditionalPeopleControllerAction<EmployeeController>;

public sealed class GoToEmployeeSubState : GoToSubState<eEmployeeState>;

/// <summary>Looks up in which building the employee was hired.</summary>
public sealed class AssignZoneForEmployee : EmployeeControllerStateAction
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    protected override void OnEnter()
    {
        // Finishes whether or not a building was found; HasEmployeeZoneAssigned judges the result
        // afterwards.
        PeopleController.AssociatedZone.AssociateZone(Zones.FindFirst<KinetraZoneController>(zone => zone.Employs(PeopleController)));
        Finish();
    }
}

public sealed class HasEmployeeZoneAssigned : EmployeeConditionalControllerAction
{
    /// <summary>
    /// Asks the zone again instead of merely checking for one, so an employee whose zone no longer
    /// lists them gets a No, as does one without a zone.
    /// </summary>
    protected override bool Condition => Zone?.Employs(PeopleController) == true;
}

public sealed class IsMyZoneWorking : EmployeeConditionalControllerAction
{
    /// <summary>
    /// Use of the parent zone counts too, but only one level up: an annex at rest still has work
    /// while its main building is in use.
    /// </summary>
    protected override bool Condition =>
        Zone is { } zone && (zone.Usage.IsUsing || zone.Hierarchy.ParentZone is KinetraZoneController { Usage.IsUsing: true });
}

/// <summary>Chooses a free place to pass the time at.</summary>
public sealed class FindIdleEmployeeSlot : EmployeeControllerStateAction
{
    /// <summary>
    /// Off unless the graph sets it; then the parent zone's slots are added to the zone's own.
    /// </summary>
    public bool findInParent { get; init; }

    [Inject]
    Random Random { get; set; } = null!;

    protected override void OnEnter()
    {
        var slots = Zone?.Slots.Slots ?? [];
        if (findInParent && Zone?.Hierarchy.ParentZone is KinetraZoneController parent)
            slots = [.. slots, .. parent.Slots.Slots];
        // Only free slots are offered, so nobody is sent to a taken place. Without a zone the list
        // is empty, and the step finishes all the same.
        PeopleController.Slot.LockAnyOf(slots.Where(slot => slot.IsFree && IsForIdling(slot)), Random);
        Finish();
    }

    /// <summary>
    /// A place of work also qualifies if it lists animations for IDLE, even though its slot type is
    /// not IDLE.
    /// </summary>
    static bool IsForIdling(SlotController slot) =>
        slot.Type == (int)eSlotType.IDLE || slot.view is EmployeeSlotView workplace && workplace.Serves(eEmployeeState.IDLE);
}

public sealed class StartEmployeeSlotUsing : EmployeeControllerStateAction
{
    protected override void OnEnter()
    {
        Workplace?.OnUsingStarted();
        Finish();
    }
}

public sealed class FinishEmployeeSlotUsing : EmployeeControllerStateAction
{
    protected override void OnEnter()
    {
        Workplace?.OnUsingFinished();
        Finish();
    }
}

/// <summary>Goes on with something else at the same place.</summary>
public sealed class PlayEmployeeAnimation : EmployeeControllerStateAction
{
    protected override void OnEnter()
    {
        if (Workplace is { } workplace)
            PeopleController.Animation.PlayAnimation(workplace.GetStateAnimation(PeopleController.GetState()));
        Finish();
    }
}

/// <summary>Takes the employee's place, at work or at rest.</summary>
public sealed class UseEmployeeSlot : UseSlotAction<EmployeeController>
{
    /// <summary>
    /// At a place of work the employee's present state picks the animation, with the place's
    /// general one as fallback; elsewhere the base class chooses.
    /// </summary>
    protected override string ChooseAnimation(KinetraSlotView place) =>
        place is EmployeeSlotView workplace ? workplace.GetStateAnimation(PeopleController.GetState()) : base.ChooseAnimation(place);
}

static class Employment
{
    /// <summary>
    /// The cheap comparison of kinds comes first; the list of those hired is searched only in zones
    /// that employ this kind.
    /// </summary>
    public static bool Employs(this KinetraZoneController zone, EmployeeController employee) =>
        zone.EmployeeType == employee.EmployeeModel.PeopleType && zone.Employees.EmployeesHired.Contains(employee);
}
