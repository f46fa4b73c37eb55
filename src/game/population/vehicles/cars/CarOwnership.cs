/*
 * Links a car and a movie worker by writing both ids in one step, and follows the link back from
 * the car.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A car and its driver know each other by id.</summary>
static class CarOwnership
{
    public static void HandTo(this VehicleController car, MovieWorkerController worker)
    {
        car.model.assignedPeopleID = worker.MovieWorkerModel.persistentModelID;
        worker.MovieWorkerModel.vehicleAssignedID = car.model.id;
    }

    /// <summary>
    /// Null when no listed worker has the car's id.
    /// </summary>
    public static MovieWorkerController? FindDriverOf(this IMovieWorkersSystem workers, VehicleController car) =>
        workers.MovieWorkers.GetValueOrDefault(car.model.assignedPeopleID);
}
