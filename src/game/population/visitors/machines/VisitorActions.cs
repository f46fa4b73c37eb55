using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Visitors;

public sealed class HasAnyZoneYetToVisit : VisitorConditionalControllerAction
{
    protected override bool Condition => PeopleController.Route.GetNextZoneToVisitID() != "";
}

public sealed class HasVisitZoneAssigned : VisitorConditionalControllerAction
{
    protected override bool Condition => PeopleController.Route.IsAssignedToRouteZone();
}

/// <summary>Walks to the gate, which the shortest way would pass by. The state lasts until "NAVIGATION_COMPLETED".</summary>
public sealed class GoToStudioEntry : VisitorControllerStateAction
{
    [Inject]
    ICitySystem Cities { get; set; } = null!;

    protected override void OnEnter()
    {
        if (Cities.CurrentLoadedCity?.View is CityView city)
            PeopleController.Navigation.MoveTo(city.StudioEntry.Transform.Position);
        else
            PeopleController.SendEvent(PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT);
    }
}

/// <summary>Makes the next stop of the tour the visitor's zone.</summary>
public sealed class FindNextZoneToVisit : VisitorControllerStateAction
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    protected override void OnEnter()
    {
        if (PeopleController.Route.GetNextZoneToVisitID() is not "" and var next)
        {
            PeopleController.AssociatedZone.AssociateZone(Zones.Find(next));
            PeopleController.Route.SetWaitingTime();
        }
        Finish();
    }
}

/// <summary>Ticks the zone off, and pays for it.</summary>
public sealed class ProcessZoneVisit : VisitorControllerStateAction
{
    protected override void OnEnter()
    {
        if (Zone is not null)
        {
            PeopleController.Route.OnZoneVisited(Zone);
            PeopleController.Payment.OnZoneVisited();
        }
        Finish();
    }
}

/// <summary>A step that concerns the bus on which the visitor came.</summary>
public abstract class VisitorBusAction : VisitorControllerStateAction
{
    protected VisitorsVehicleController? Bus => Generator.FindVechile(PeopleController.VisitorModel.VehicleAssignedID);

    [Inject]
    IVisitorsGeneratorService Generator { get; set; } = null!;
}

/// <summary>Sets out for the door of the bus; "NAVIGATION_COMPLETED" follows there.</summary>
public sealed class GoToCurrentVisitorVehicle : VisitorBusAction
{
    public required string onErrorEvent { get; init; }

    protected override void OnEnter()
    {
        if (Bus?.View is not { } bus)
        {
            Debug.LogError("#Visitors# Visitors vehicle not found.");
            PeopleController.SendEvent(onErrorEvent);
            return;
        }
        PeopleController.Navigation.MoveTo(bus.DoorPoint.Position);
        Finish();
    }
}

/// <summary>Gets on. A visitor without a bus is gone all the same.</summary>
public sealed class OnVisitorReachedVehicle : VisitorBusAction
{
    [Inject]
    IVisitorSpawnService Visitors { get; set; } = null!;

    protected override void OnEnter()
    {
        Bus?.OnVisitorPicked();
        Visitors.Despawn(PeopleController);
        Finish();
    }
}
