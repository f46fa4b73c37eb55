/*
 * Owns the vehicles of the scene by id, from creation through ticking to removal. Create builds a
 * vehicle through the factory, and Remove disposes it at once but leaves its entry until the next
 * Tick sweeps it out. Until then Find still returns it.
 */
namespace Orvanta.Kinetra.Modules.Vehicles;

public sealed class VehiclesSystem(IVehicleControllerFactory factory, IVehicleViewsPool viewsPool, IVehicleViewPrefabsService prefabs)
    : IVehiclesSystem
{
    readonly OrderedDictionary<int, VehicleController> vehiclesInScene = [];

    /// <summary>Removal is deferred, because vehicles remove themselves while they are ticked.</summary>
    readonly HashSet<int> idsToRemove = [];

    public int LastGeneratedId { get; set; }

    public void Initialize()
    {
        LastGeneratedId = 0;
        viewsPool.Initialize();
        prefabs.Initialize();
    }

    public void Dispose()
    {
        // Remove only notes the ids and leaves the dictionary's entries alone. The vehicles are
        // disposed first, while the pool and the prefabs still exist.
        foreach (var id in vehiclesInScene.Keys)
            Remove(id);
        viewsPool.Dispose();
        prefabs.Dispose();
    }

    public void Tick(float deltaTime)
    {
        foreach (var id in idsToRemove)
            vehiclesInScene.Remove(id);
        idsToRemove.Clear();
        // Goes by index, because a vehicle created during the loop would break an enumerator. It
        // lands at the end and is ticked in the same pass.
        for (var i = 0; i < vehiclesInScene.Count; i++)
            vehiclesInScene.GetAt(i).Value.Tick(deltaTime);
    }

    public VehicleController Create(eVehicleType type)
    {
        var vehicle = factory.Create(new VehicleModel(GenerateUniqueId(), type));
        vehicle.Initialize();
        vehiclesInScene.Add(vehicle.model.id, vehicle);
        return vehicle;
    }

    public void Remove(int id)
    {
        idsToRemove.Add(id);
        Find(id)?.Dispose();
    }

    public VehicleController? Find(int id) => vehiclesInScene.GetValueOrDefault(id);

    public List<VehicleController> Find(Predicate<VehicleController> filter) => [.. vehiclesInScene.Values.Where(filter.Invoke)];

    int GenerateUniqueId()
    {
        // Ids waiting for the sweep are skipped too, or the next Tick would drop the new vehicle.
        // With 0 and 1 taken it returns 2, and after int.MaxValue it goes on from 0.
        while (vehiclesInScene.ContainsKey(LastGeneratedId) || idsToRemove.Contains(LastGeneratedId))
            LastGeneratedId = LastGeneratedId == int.MaxValue ? 0 : LastGeneratedId + 1;
        return LastGeneratedId;
    }
}
