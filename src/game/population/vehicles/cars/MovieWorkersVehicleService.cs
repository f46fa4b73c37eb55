using System.Diagnostics.CodeAnalysis;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Gives directors and actors their cars, and sends those to the film set and out of town again.</summary>
public interface IMovieWorkersVehicleService
{
    /// <summary>A car that suits the worker. It is seen once the caller has spawned it in the world.</summary>
    VehicleController CreateMovieWorkerVehicle(MovieWorkerController worker);

    /// <summary>Reserves a spot at the worker's film set for the worker's car.</summary>
    bool TryAssignFreeParkingSpot(MovieWorkerController worker, [NotNullWhen(true)] out IParkingSpotView? spot);

    void StartPathToParkingSpot(VehicleController vehicle, INavigationEventsListener? listener);

    void StartPathToExitCity(VehicleController vehicle, INavigationEventsListener? listener);
}

public sealed class MovieWorkersVehicleService(
    VehiclesByRaritySettings settings, IPathsProviderService paths, IParkingSpotProviderService spots, IVehiclesSystem vehicles)
    : IMovieWorkersVehicleService
{
    public VehicleController CreateMovieWorkerVehicle(MovieWorkerController worker)
    {
        var car = vehicles.Create(settings.FindVehicleTypeForRarity(worker.MovieWorkerModel.Rarity));
        car.HandTo(worker);
        return car;
    }

    public bool TryAssignFreeParkingSpot(MovieWorkerController worker, [NotNullWhen(true)] out IParkingSpotView? spot)
    {
        spot = null;
        if (vehicles.Find(worker.MovieWorkerModel.vehicleAssignedID) is not { } car)
            return false;
        spot = spots.GetFreeParkingSpot(worker, car);
        spot?.AssignVehicle(car.model.id);
        return spot is not null;
    }

    public void StartPathToParkingSpot(VehicleController vehicle, INavigationEventsListener? listener)
    {
        var path = paths.GetPathToParkingSpot(vehicle);
        vehicle.Navigation.PrepareFor(path);
        vehicle.Navigation.AddExternalListener(listener);
        vehicle.Navigation.MoveThrough(path);
    }

    public void StartPathToExitCity(VehicleController vehicle, INavigationEventsListener? listener)
    {
        vehicle.Navigation.AddExternalListener(listener);
        vehicle.Navigation.MoveThrough(paths.GetPathToExit(vehicle));
    }
}
