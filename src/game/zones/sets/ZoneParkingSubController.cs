using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The parking spots in front of a film set. Each spot knows which car stands on it.</summary>
public sealed class ZoneParkingSubController(KinetraZoneController zone) : KinetraZoneSubController(zone)
{
    List<IParkingSpotView> spots = [];

    /// <summary>Takes over the spots of the set's view, all of them free.</summary>
    public void FillSpotsDictionary()
    {
        spots = [.. zone.ParkingView?.Spots ?? []];
        spots.ForEach(spot => spot.Free());
    }

    public void Dispose()
    {
        spots.ForEach(spot => spot.Free());
        spots.Clear();
    }

    public IParkingSpotView? GetFirstFreeParkingSpot() => spots.Find(spot => spot.IsFree);

    public IParkingSpotView? AssignFirstFreeSpotToVehicle(int vehicleId)
    {
        var spot = GetFirstFreeParkingSpot();
        spot?.AssignVehicle(vehicleId);
        return spot;
    }

    public void FreeParkingSpot(int spotID) => spots.FindAll(spot => spot.ID == spotID).ForEach(spot => spot.Free());

    public IParkingSpotView? GetParkingSpotForVehicle(int vehicleId) => spots.Find(spot => spot.AssignedVehicleId == vehicleId);
}
