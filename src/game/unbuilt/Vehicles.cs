namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>What the car actions of movie workers need. Nothing binds it: no graph that runs has those actions.</summary>
public interface IVehiclesSystem { VehicleController? Find(int id); }

public abstract class VehicleController { public abstract VehicleView? View { get; } public abstract void SendEvent(string eventName); }

public abstract class VehicleView { public abstract Transform DoorPoint { get; } }
