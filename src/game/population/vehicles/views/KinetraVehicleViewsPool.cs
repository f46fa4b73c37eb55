/*
 * Lends out vehicle views from pools that Initialize builds, one for each type with a setup. Spawn
 * takes a view from the pool of its type, and Despawn disposes the view and returns it there by
 * the type it carries. Before Initialize and after Dispose there are no pools, so Spawn gives
 * null.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Lends views, from one pool for each type of vehicle.</summary>
public interface IVehicleViewsPool
{
    void Initialize();

    void Dispose();

    /// <summary>Null for a type without a pool.</summary>
    IVehicleView? Spawn(eVehicleType type);

    void Despawn(IVehicleView view);
}

public sealed class KinetraVehicleViewsPool(SceneObject container, KinetraVehicleViewsPool.Settings settings) : IVehicleViewsPool
{
    readonly Dictionary<eVehicleType, InternalPool<VehicleView>> pools = [];

    public void Initialize()
    {
        foreach (var type in Enum.GetValues<eVehicleType>())
        {
            // A second Initialize keeps the pools that exist, along with their views.
            if (type == eVehicleType.UNKNOWN || pools.ContainsKey(type))
                continue;
            if (settings.FindSetup(type) is { } setup)
                pools[type] = new InternalPool<VehicleView>(setup.prefab, FindOrAddChild(type + "_Pool"), setup.initialAmount);
            else
                Debug.LogError("No setup provided for pool of vehicle type " + type);
        }
    }

    public void Dispose() => pools.Clear();

    public IVehicleView? Spawn(eVehicleType type) => pools.GetValueOrDefault(type)?.Spawn();

    public void Despawn(IVehicleView view)
    {
        if (view is not VehicleView own)
            return;
        // Disposed before it goes back, so that it is not lent again while still set up for its
        // last vehicle.
        own.Dispose();
        pools.GetValueOrDefault(own.type)?.Despawn(own);
    }

    SceneObject FindOrAddChild(string name)
    {
        // Reuses a child such as "VEHICLE_TIER_2_Pool", so building the pools again after Dispose
        // adds no second one.
        if (container.Children.FirstOrDefault(child => child.Name == name) is { } found)
            return found;
        var added = new SceneObject(name);
        container.Add(added);
        return added;
    }

    public sealed class Settings
    {
        public VehicleSetup[] poolsSetup { get; init; } = [];

        public VehicleSetup? FindSetup(eVehicleType type) => Array.Find(poolsSetup, setup => setup.type == type);
    }

    /// <param name="initialAmount">How many views stand ready from the start.</param>
    public sealed record VehicleSetup(eVehicleType type, Template prefab, int initialAmount);
}
