using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>What directors and actors drive, by how far they have come.</summary>
public sealed class VehiclesByRaritySettings
{
    public MovieWorkerRarityVehicle[] vehiclesByRarity { get; init; } = [];

    public eVehicleType FindVehicleTypeForRarity(eRarityStat rarity) =>
        Array.Find(vehiclesByRarity, entry => entry.rarity == rarity)?.vehicle ?? eVehicleType.VEHICLE_TIER_1;
}

public sealed record MovieWorkerRarityVehicle(eRarityStat rarity, eVehicleType vehicle);
