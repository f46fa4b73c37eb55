/*
 * Ties a person's model, figure, state machine and sub-controllers together over its life.
 * Initialize makes the sub-controllers and has to come first; SpawnInWorld then borrows a figure
 * from the pool and starts its machine. Tick drives that machine, DespawnFromWorld gives the
 * figure back, and Dispose ends everything. BaseView is the shared state: while it is null there
 * is no machine, and events sent to the person are dropped.
 */
using Orvanta.StateMachines;
using Orvanta.UnitWalk;

namespace Orvanta.People;

/// <summary>One person: first only known, then seen in the world, where its state machine tells it what to do.</summary>
public class PeopleController(PeopleModel model)
{
    public PeopleModel model { get; } = model;

    /// <summary>None while the person is not in the world.</summary>
    public IPeopleView? BaseView { get; private set; }

    public IFsm? Fsm => BaseView?.Fsm;

    public PeopleNavigationSubController Navigation { get; private set; } = null!;

    public PeopleAnimationSubController Animation { get; private set; } = null!;

    public PeopleTimedJobSubController TimedJob { get; private set; } = null!;

    [Inject]
    IPeopleViewsPoolService ViewsPool { get; set; } = null!;

    [Inject]
    UnitWalkSystem WalkSystem { get; set; } = null!;

    [Inject]
    EngineLog Log { get; set; } = null!;

    [Inject]
    Func<PeopleController, PeopleNavigationSubController> CreateNavigation { get; set; } = null!;

    [Inject]
    Func<PeopleController, PeopleAnimationSubController> CreateAnimation { get; set; } = null!;

    [Inject]
    Func<PeopleController, PeopleTimedJobSubController> CreateTimedJob { get; set; } = null!;

    public void Initialize()
    {
        Navigation = CreateNavigation(this);
        Animation = CreateAnimation(this);
        TimedJob = CreateTimedJob(this);
        InitializeInternal();
    }

    public void Dispose()
    {
        // The sub-controllers go before the figure does, since Navigation reaches the walk it has
        // to dispose through BaseView, which DespawnFromWorld sets to null.
        DisposeInternal();
        Navigation.Dispose();
        TimedJob.Dispose();
        DespawnFromWorld();
    }

    public void SpawnInWorld()
    {
        if (BaseView is not null)
            return;
        var type = model.template?.type ?? "";
        BaseView = ViewsPool.Spawn(type);
        if (BaseView is null)
        {
            // BaseView stays null here, so a later call tries the pool again.
            Log.Error($"Failed to spawn people {model.id} of type {type} using the pool");
            return;
        }
        // This hook sees the figure before its walk and machine are initialized;
        // SpawnInWorldInternal runs once both are bound, but before the machine is enabled.
        InitializeViewInternal(BaseView);
        BaseView.Initialize(WalkSystem);
        Fsm?.SetInt("PeopleId", model.id);
        Navigation.BindView(BaseView);
        Animation.BindView(BaseView);
        SpawnInWorldInternal();
        // Enabled last, because the first state may at once move or animate the person, which
        // needs the id and both bindings in place.
        Fsm?.Enable();
    }

    public void DespawnFromWorld()
    {
        // The hooks run even when there is no figure, which is why this one takes a nullable view.
        DisposeViewInternal(BaseView);
        DespawnFromWorldInternal();
        Fsm?.Disable();
        if (BaseView is not { } view)
            return;
        Navigation.UnbindView(view);
        Animation.UnbindView();
        view.Dispose();
        ViewsPool.Despawn(view);
        // Cleared only after the figure is back in the pool; from here on Fsm is null too, and
        // SpawnInWorld can borrow another figure.
        BaseView = null;
    }

    public void Tick(float deltaTime)
    {
        Fsm?.Tick(deltaTime);
        TickInternal(deltaTime);
    }

    public void SendEvent(string eventName) => Fsm?.SendEvent(eventName);

    protected virtual void TickInternal(float deltaTime) { }

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void SpawnInWorldInternal() { }

    protected virtual void DespawnFromWorldInternal() { }

    protected virtual void InitializeViewInternal(IPeopleView view) { }

    protected virtual void DisposeViewInternal(IPeopleView? view) { }
}
