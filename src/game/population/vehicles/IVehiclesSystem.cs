namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Knows every car and bus that has business with the studio.</summary>
public interface IVehiclesSystem
{
    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>A new vehicle. It is seen once the caller has spawned it in the world.</summary>
    VehicleController Create(eVehicleType type);

    /// <summary>Disposes a vehicle, which is still found until the next tick. The caller takes it out of the world.</summary>
    void Remove(int id);

    VehicleController? Find(int id);

    List<VehicleController> Find(Predicate<VehicleController> filter);
}

/// <summary>Lets the game choose the class of a vehicle's controller.</summary>
public interface IVehicleControllerFactory
{
    VehicleController Create(VehicleModel model);
}
