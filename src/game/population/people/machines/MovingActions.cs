using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Stands around.</summary>
public sealed class SetIdle : PeopleControllerStateAction
{
    protected override void OnEnter()
    {
        if (PeopleController.View?.Animator is null)
            Debug.LogError("The view doesn't have a animatotr associated. Aborting.");
        PeopleController.Animation.PlayAnimation("idle");
        Finish();
    }
}

public sealed class SetWalkType : PeopleControllerStateAction
{
    public ePeopleWalkType walkType { get; init; }

    protected override void OnEnter()
    {
        PeopleController.View?.SetWalkType(walkType);
        Finish();
    }
}

public sealed class StopMoving : PeopleControllerStateAction
{
    protected override void OnEnter()
    {
        PeopleController.Navigation.Stop();
        Finish();
    }
}

/// <summary>Goes to the place that the person holds. The state lasts until "NAVIGATION_COMPLETED".</summary>
public sealed class GoToAssignedSlot : PeopleControllerStateAction
{
    public bool teleportCharacter { get; init; }

    protected override void OnEnter()
    {
        var place = PeopleController.Slot.CurrentLockedSlot?.view;
        if (place is not null && !teleportCharacter)
        {
            PeopleController.Navigation.MoveTo(place.Position);
            return;
        }
        if (place is not null)
            PeopleController.Navigation.Teleport(place.Position, place.Rotation);
        PeopleController.SendEvent(PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT);
    }

    /// <summary>Whoever is put somewhere else on the way, as new staff are, sets out again from there.</summary>
    protected override void OnUpdate(float delta)
    {
        if (!teleportCharacter && PeopleController is { BaseView.IsMoving: false, Slot.CurrentLockedSlot.view: { } place })
            PeopleController.Navigation.MoveTo(place.Position);
    }
}

/// <summary>Appears at the entry of a building.</summary>
public sealed class TeleportToZoneEntry : PeopleControllerStateAction
{
    /// <summary>The building in which the person is employed, rather than <see cref="zoneID"/>.</summary>
    public bool isEmployeeZone { get; init; }

    public string zoneID { get; init; } = "";

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    protected override void OnEnter()
    {
        var zone = isEmployeeZone
            ? Zones.FindFirst<KinetraZoneController>(zone => zone.Employees.EmployeesHired.Contains(PeopleController))
            : Zones.Find(zoneID);
        if (zone?.Slots.FindSlots(slot => slot.Type == (int)eSlotType.ENTRY_ZONE) is [{ view: { } entry }, ..])
            PeopleController.Navigation.Teleport(entry.Position, entry.Rotation);
        Finish();
    }
}
