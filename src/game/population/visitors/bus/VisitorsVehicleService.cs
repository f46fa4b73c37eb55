/*
 * Joins the vehicle system to the city's roads. Each start of a path also sets the state of the
 * bus, and by that state the generator later tells which arrival has happened, so a bus should be
 * sent off through these methods and not by its Navigation alone.
 */
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Makes tour buses, and sends them to the studio and out of town again.</summary>
public interface IVisitorsVehicleService
{
    /// <summary>A new bus. It is seen once the caller has spawned it in the world.</summary>
    VisitorsVehicleController? CreateVisitorVehicle();

    void StartPathToStudioEntry(VisitorsVehicleController vehicle, INavigationEventsListener? listener);

    void StartPathToExitCity(VisitorsVehicleController vehicle, INavigationEventsListener? listener);

    void RemoveVehicle(VisitorsVehicleController vehicle);
}

public sealed class VisitorsVehicleService(IPathsProviderService paths, IVehiclesSystem vehicles) : IVisitorsVehicleService
{
    /// <summary>
    /// The cast gives null when the system makes no vehicle of this class, and the generator then
    /// sends nothing.
    /// </summary>
    public VisitorsVehicleController? CreateVisitorVehicle() => vehicles.Create(eVehicleType.VISITOR_VEHICLE) as VisitorsVehicleController;

    public void StartPathToStudioEntry(VisitorsVehicleController vehicle, INavigationEventsListener? listener)
    {
        var path = paths.GetPathToStudioEntry(vehicle);
        // Preparing and moving use the same list, so both agree on the starting point.
        vehicle.Navigation.PrepareFor(path);
        vehicle.Navigation.AddExternalListener(listener);
        vehicle.Navigation.MoveThrough(path);
        vehicle.OnStartPathStarted();
    }

    public void StartPathToExitCity(VisitorsVehicleController vehicle, INavigationEventsListener? listener)
    {
        // The generator passes null here and hears of arrivals through the bus's own SetListener.
        vehicle.Navigation.AddExternalListener(listener);
        vehicle.Navigation.MoveThrough(paths.GetPathToExit(vehicle));
        vehicle.OnExitPathStarted();
    }

    public void RemoveVehicle(VisitorsVehicleController vehicle)
    {
        vehicles.Remove(vehicle.model.id);
        vehicle.DespawnFromWorld();
    }
}
