using System.Numerics;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Visitors;

public enum eVisitorVehicleState { UNKNOWN, GO_TO_STUDIO_ENTRY, SPAWNING_VISITORS, WAITING_VISITORS, GO_TO_STUDIO_EXIT }

public interface IVisitorsVehicleNavigationListener
{
    void OnVehicleCurrentPathFinished(VisitorsVehicleController vehicle);
}

/// <summary>The tour bus, which counts heads so that it leaves nobody behind.</summary>
public sealed class VisitorsVehicleController(VehicleModel model) : VehicleController(model)
{
    IVisitorsVehicleNavigationListener? listener;
    int pickedVisitors;

    [Inject]
    ICitySystem Cities { get; set; } = null!;

    public eVisitorVehicleState State { get; private set; }

    public int TotalVisitorsSpawned { get; private set; }

    public void SetListener(IVisitorsVehicleNavigationListener? navigationListener) => listener = navigationListener;

    public void OnStartPathStarted() => State = eVisitorVehicleState.GO_TO_STUDIO_ENTRY;

    /// <summary>Both counts begin here: the first visitor may be back before the last has got off.</summary>
    public void OnStartPathFinished()
    {
        (TotalVisitorsSpawned, pickedVisitors) = (0, 0);
        State = eVisitorVehicleState.SPAWNING_VISITORS;
    }

    public void OnVisitorSpawned() => TotalVisitorsSpawned++;

    public void WaitForVisitors() => State = eVisitorVehicleState.WAITING_VISITORS;

    public void OnVisitorPicked() => pickedVisitors++;

    public bool HasPickedAllVisitors() => pickedVisitors >= TotalVisitorsSpawned;

    public void OnExitPathStarted() => State = eVisitorVehicleState.GO_TO_STUDIO_EXIT;

    /// <summary>The bus takes part in the traffic of the town. Its roads lead straight on.</summary>
    protected internal override void Drive(IVehicleView view, IReadOnlyList<Vector3> path)
    {
        if (Cities.CurrentLoadedCity?.View is CityView { Traffic: var traffic })
            traffic.DriveBus(view.Transform.Object, path[^1], view.Speed, view.OnNavigationCompleted);
    }

    protected internal override void OnNavigationCompletedInternal() => listener?.OnVehicleCurrentPathFinished(this);
}
