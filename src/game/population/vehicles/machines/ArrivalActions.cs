using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>
/// Reserves a spot at the driver's film set, and the driver takes the wheel. A car that is nobody's goes to the first of a crew
/// who has none.
/// </summary>
public sealed class ReserveParkingSpot : MovieWorkerVehicleBaseAction
{
    /// <summary>Sent when there is no driver, or no room.</summary>
    public required string NoEvent { get; init; }

    protected override void Act()
    {
        if (Driver is null && MovieWorkers.Find<MovieWorkerController>(IsCrewOnFoot) is [var first, ..])
            Vehicle.HandTo(first);
        if (Driver is { } driver && VehicleService.TryAssignFreeParkingSpot(driver, out _))
            driver.DespawnFromWorld();
        else
            SendEvent(NoEvent);
        Finish();
    }

    static bool IsCrewOnFoot(MovieWorkerController worker) =>
        worker is { BaseView: not null, MovieWorkerModel: { IsWorkingOnFilm: true, vehicleAssignedID: MovieWorkerModel.None } };
}

/// <summary>Drives into the city and out again without stopping. The state lasts until "NAVIGATION_COMPLETED".</summary>
public sealed class DriveThroughCity : VehicleStateBaseAction
{
    [Inject]
    ICitySystem Cities { get; set; } = null!;

    protected override void Act() => Vehicle.Navigation.MoveThrough(Cities.CurrentLoadedCity?.View is CityView city
        ? [.. city.EntryRoad.OnFrom(city.EntryRoad.Start), .. city.ExitRoad.OnFrom(city.EntryRoad.End)]
        : []);
}

/// <summary>Puts a bus where its road begins, instead of where its pooled view last stood.</summary>
public sealed class StandAtEdgeOfCity : VehicleStateBaseAction
{
    [Inject]
    Visitors.IPathsProviderService Paths { get; set; } = null!;

    protected override void Act()
    {
        Vehicle.View?.Position = Paths.GetStudioEntryStartingPoint();
        Finish();
    }
}
