using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Finds room for a car where its driver works.</summary>
public interface IParkingSpotProviderService
{
    /// <summary>A car that has a spot there already gets that one, so that it never holds two.</summary>
    IParkingSpotView? GetFreeParkingSpot(MovieWorkerController worker, VehicleController vehicle);
}

public sealed class ParkingSpotProviderService : IParkingSpotProviderService
{
    public IParkingSpotView? GetFreeParkingSpot(MovieWorkerController worker, VehicleController vehicle) =>
        worker.AssociatedZone.AssociatedZone is LocalZoneController { Parking: var parking }
            ? parking.GetParkingSpotForVehicle(vehicle.model.id) ?? parking.GetFirstFreeParkingSpot()
            : null;
}
