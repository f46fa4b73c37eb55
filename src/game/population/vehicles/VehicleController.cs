using System.Numerics;
using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>One vehicle: first only known, then seen in the city, where its state machine tells it what to do.</summary>
public class VehicleController(VehicleModel model)
{
    public const string IdVariable = "VehicleId", AnimatorVariable = "Animator";

    public VehicleModel model { get; } = model;

    /// <summary>Null while the vehicle is not in the world.</summary>
    public IVehicleView? View { get; private set; }

    public IFsm? Fsm => View?.Fsm;

    public VehicleNavigationSubController Navigation { get; private set; } = null!;

    [Inject]
    Func<VehicleController, VehicleNavigationSubController> CreateNavigation { get; set; } = null!;

    [Inject]
    IVehicleViewsPool ViewsPool { get; set; } = null!;

    public void Initialize()
    {
        Navigation = CreateNavigation(this);
        model.assignedPeopleID = VehicleConstants.NO_ASSIGNED_PEOPLE;
    }

    public void Dispose() => model.assignedPeopleID = VehicleConstants.NO_ASSIGNED_PEOPLE;

    public void Tick(float deltaTime) => Fsm?.Tick(deltaTime);

    /// <summary>Takes a view from the pool unless the vehicle has one. Null when its type has no pool.</summary>
    public IVehicleView? SpawnInWorld()
    {
        if (View is not null)
            return View;
        View = ViewsPool.Spawn(model.type);
        if (View is null)
        {
            Debug.LogError("#Vehicles# Unable to spawn view for vehicle " + model.type);
            return null;
        }
        View.Initialize();
        // Before the machine starts, since its first state may already drive off.
        View.ListenToNavigationEvents(Navigation);
        Fsm?.SetInt(IdVariable, model.id);
        if (View.Animator is { } animator)
            Fsm?.SetSceneObject(AnimatorVariable, animator.Object);
        Fsm?.Enable();
        return View;
    }

    public void DespawnFromWorld()
    {
        if (View is null)
            return;
        View.StopListeningToNavigationEvents();
        ViewsPool.Despawn(View);
        View = null;
    }

    public void StartEngine() => SendEvent(VehicleEvents.EngineStarted);

    public void TurnOffEngine() => SendEvent(VehicleEvents.EngineTurnedOff);

    public void SendEvent(string eventName) => Fsm?.SendEvent(eventName);

    protected internal virtual void Drive(IVehicleView view, IReadOnlyList<Vector3> path) => view.WalkController.MoveWithPath(path);

    /// <summary>Called at the end of every drive.</summary>
    protected internal virtual void OnNavigationCompletedInternal() { }
}
