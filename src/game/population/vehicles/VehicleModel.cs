namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>The three tiers are the cars of directors and actors, from the plainest up.</summary>
public enum eVehicleType { UNKNOWN, VEHICLE_TIER_1, VEHICLE_TIER_2, VEHICLE_TIER_3, VISITOR_VEHICLE }

public static class VehicleConstants
{
    public const int NO_ASSIGNED_PEOPLE = -1;
}

/// <summary>A car or a bus, and whose it is.</summary>
public sealed class VehicleModel(int id, eVehicleType type)
{
    public int id { get; } = id;

    public eVehicleType type { get; } = type;

    /// <summary>The persistent id of the movie worker who drives it.</summary>
    public int assignedPeopleID { get; set; } = VehicleConstants.NO_ASSIGNED_PEOPLE;
}
