/*
 * Spawns a car of the first tier, or finds each worker's car by its assigned id and sends it the
 * exit event.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Puts a car on the road, and sends the cars of movie workers home.</summary>
public sealed class VehiclesHacks : Hacks
{
    [Inject]
    IVehiclesSystem Vehicles { get; set; } = null!;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    public void SpawnCar() => Vehicles.Create(eVehicleType.VEHICLE_TIER_1).SpawnInWorld();

    public void SendGoToExitEventToCars()
    {
        // A worker whose car isn't found, or whose car has no view, is skipped by the pattern.
        foreach (var worker in MovieWorkers.MovieWorkers.Values.ToList())
            if (Vehicles.Find(worker.MovieWorkerModel.vehicleAssignedID) is { View: not null } car)
                car.SendEvent(VehicleEvents.GoToExit);
    }
}
