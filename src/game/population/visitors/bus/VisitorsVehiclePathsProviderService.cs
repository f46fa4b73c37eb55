/*
 * Turns the roads of the loaded city into lists of points for the bus. The entry way begins where
 * its road starts, the exit way where the bus stands.
 */
using System.Numerics;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>The ways of the tour bus. They are empty while no city stands.</summary>
public interface IPathsProviderService
{
    List<Vector3> GetPathToStudioEntry(VehicleController vehicle);

    List<Vector3> GetPathToExit(VehicleController vehicle);

    Vector3 GetStudioEntryStartingPoint();
}

public sealed class VisitorsVehiclePathsProviderService(ICitySystem cities) : IPathsProviderService
{
    CityView? City => cities.CurrentLoadedCity?.View as CityView;

    public List<Vector3> GetPathToStudioEntry(VehicleController vehicle) =>
        City?.VisitorsEntryRoad is { } road ? [road.Start, .. road.OnFrom(road.Start)] : [];

    /// <summary>
    /// Also empty for a bus without a view, because its position is the first point.
    /// </summary>
    public List<Vector3> GetPathToExit(VehicleController vehicle) =>
        City?.VisitorsExitRoad is { } road && vehicle.View is { Position: var here } ? [here, .. road.OnFrom(here)] : [];

    /// <summary>
    /// The zero vector stands for no city here, as a point cannot be empty.
    /// </summary>
    public Vector3 GetStudioEntryStartingPoint() => City?.VisitorsEntryRoad.Start ?? Vector3.Zero;
}
