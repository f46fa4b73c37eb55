/*
 * Builds the points that a movie worker's car drives along, in and out. Both ways find the film
 * set through the car's driver, so a car without one gets an empty path.
 */
using System.Numerics;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Joins the roads of the city with those of a film set. A path is empty where either is missing.</summary>
public interface IPathsProviderService
{
    List<Vector3> GetPathToParkingSpot(VehicleController vehicle);

    List<Vector3> GetPathToExit(VehicleController vehicle);
}

public sealed class PathsProviderService(ICitySystem cities, IMovieWorkersSystem workers) : IPathsProviderService
{
    CityView? City => cities.CurrentLoadedCity?.View as CityView;

    public List<Vector3> GetPathToParkingSpot(VehicleController vehicle)
    {
        if (City is not { } city || FindParking(vehicle) is not { } parking)
            return [];
        // The spot must be reserved before the path is asked for. The city's road is followed only
        // to where the set's own road branches off.
        return parking.Spots.FirstOrDefault(spot => spot.AssignedVehicleId == vehicle.model.id) is { } reserved
            ? [.. city.EntryRoad.UpTo(parking.EntryRoad.Start), .. parking.EntryRoad.UpTo(reserved.Position)]
            : [];
    }

    /// <summary>
    /// Starts where the car stands, so it needs a view but no spot, which the car has already given
    /// up by then.
    /// </summary>
    public List<Vector3> GetPathToExit(VehicleController vehicle) =>
        City is { } city && FindParking(vehicle) is { } parking && vehicle.View is { Position: var here }
            ? [here, .. parking.ExitRoad.OnFrom(here), .. city.ExitRoad.OnFrom(parking.ExitRoad.End)]
            : [];

    IParkingView? FindParking(VehicleController car) =>
        (workers.FindDriverOf(car)?.AssociatedZone.AssociatedZone as LocalZoneController)?.ParkingView;
}
