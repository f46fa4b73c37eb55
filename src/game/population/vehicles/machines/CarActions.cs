using System.Numerics;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A step of a director's or an actor's car.</summary>
public abstract class MovieWorkerVehicleBaseAction : VehicleStateBaseAction
{
    /// <summary>Null when the car is nobody's, or the studio has parted with its owner.</summary>
    protected MovieWorkerController? Driver => MovieWorkers.FindDriverOf(Vehicle);

    [Inject]
    protected IMovieWorkersVehicleService VehicleService { get; private set; } = null!;

    [Inject]
    protected IMovieWorkersSystem MovieWorkers { get; private set; } = null!;
}

/// <summary>A drive. The state lasts until "NAVIGATION_COMPLETED" or "NAVIGATION_ERROR".</summary>
public abstract class DriveAction : MovieWorkerVehicleBaseAction, INavigationEventsListener
{
    void INavigationEventsListener.OnNavigationCompleted() => Vehicle.SendEvent(VehicleEvents.NavigationCompleted);

    void INavigationEventsListener.OnNavigationSegmentCompleted(Vector3 directionNextPoint) { }

    void INavigationEventsListener.OnNavigationError(string errorMessage) => Vehicle.SendEvent(VehicleEvents.NavigationError);
}

public sealed class MoveFromEnterToParking : DriveAction
{
    protected override void Act() => VehicleService.StartPathToParkingSpot(Vehicle, this);
}

public sealed class MoveFromParkingToExit : DriveAction
{
    protected override void Act() => VehicleService.StartPathToExitCity(Vehicle, this);
}

/// <summary>The driver steps out.</summary>
public sealed class SpawnDriverInDoor : MovieWorkerVehicleBaseAction
{
    protected override void Act()
    {
        if (Driver is { } driver && Vehicle.View is { DoorPoint: var door })
        {
            driver.SpawnInWorld();
            driver.Navigation.Teleport(door.Position, door.Rotation);
        }
        Finish();
    }
}

/// <summary>Sends an event to the driver, and then to the car itself.</summary>
public sealed class SendEventToDriver : MovieWorkerVehicleBaseAction
{
    public required string eventToSend { get; init; }

    protected override void Act()
    {
        Driver?.SendEvent(eventToSend);
        Vehicle.SendEvent(eventToSend);
    }
}

/// <summary>Watches that there still is a driver to wait for.</summary>
public sealed class WaitForDriver : MovieWorkerVehicleBaseAction
{
    public required string onDriverGoneEvent { get; init; }

    protected override void Act() { }

    protected override void OnUpdate(float delta)
    {
        if (Driver is null)
            SendEvent(onDriverGoneEvent);
    }
}

/// <summary>The car is gone, and its driver on foot again.</summary>
public sealed class DespawnVehicle : MovieWorkerVehicleBaseAction
{
    protected override void Act()
    {
        if (Driver?.MovieWorkerModel is { } driver && driver.vehicleAssignedID == Vehicle.model.id)
            driver.vehicleAssignedID = MovieWorkerModel.None;
        Vehicles.Remove(Vehicle.model.id);
        Vehicle.DespawnFromWorld();
    }
}
