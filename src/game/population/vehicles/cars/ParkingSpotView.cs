/*
 * Keeps the holder of a parking spot as one vehicle id, from which IsFree is derived.
 * MovieWorkersVehicleService writes it, PathsProviderService finds a car's destination by it, and
 * VehicleFreeParkingSpot clears it.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Room for one car in front of a film set.</summary>
public interface IParkingSpotView
{
    Vector3 Position { get; }

    int ID { get; }

    bool IsFree { get; }

    /// <summary>-1 while it is free.</summary>
    int AssignedVehicleId { get; }

    void AssignVehicle(int vehicleId);

    void Free();
}

public sealed class ParkingSpotView(int id) : Component, IParkingSpotView
{
    /// <summary>
    /// Cannot clash with a car, since VehiclesSystem counts ids from 0 up.
    /// </summary>
    const int NoVehicle = -1;

    public Vector3 Position => Transform.Position;

    public int ID { get; } = id;

    public bool IsFree => AssignedVehicleId == NoVehicle;

    public int AssignedVehicleId { get; private set; } = NoVehicle;

    public void AssignVehicle(int vehicleId) => AssignedVehicleId = vehicleId;

    public void Free() => AssignedVehicleId = NoVehicle;
}
