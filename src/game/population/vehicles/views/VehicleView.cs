/*
 * Stands between a vehicle's logic and what is seen of it. Initialize loads a body, then readies
 * the walk controller, the state machine and the animator; Dispose releases the walk controller
 * and disables the machine, while the object itself can be initialized again. Events of walking
 * and animation come in through the On methods and go on to at most one listener of each kind, or
 * nowhere when none is set.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.People;
using Orvanta.StateMachines;
using Orvanta.Times;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A pooled vehicle. It draws another body of its type whenever it is lent, and keeps its slot in the walk system.</summary>
public sealed class VehicleView : Component, IVehicleView, IAnimationFinishedListener
{
    PrefabCollectionLoader? visualLoader;
    INavigationEventsListener? navigationListener;
    IVehicleAnimationsListener? animationsListener;

    public required eVehicleType type { get; init; }

    public required float Speed { get; set; }

    public float RotationSpeed { get; init; } = 180;

    public required Transform DoorPoint { get; init; }

    /// <summary>
    /// The lookup is kept once it finds a machine; a null result is not kept, so the next read
    /// looks again.
    /// </summary>
    public IFsm? Fsm => field ??= Get<IFsm>();

    /// <summary>
    /// Built on first use, which must come after injection because PathfindingSeeker reads Ways.
    /// The view passes itself in twice.
    /// </summary>
    public UnitWalkController WalkController =>
        field ??= new UnitWalkController(PathfindingSeeker, this, this, UnitWalkController.ENABLE_CURVE);

    public PathRequester PathfindingSeeker => field ??= new PathRequester(Engine.Paths, Ways.Pavements);

    public Animator? Animator { get; private set; }

    /// <summary>The parts of the body that keep hours, such as headlights.</summary>
    public IReadOnlyList<ITimeScheduled> TimeScheduled { get; private set; } = [];

    /// <summary>
    /// Without an animator this reads false, and setting it does nothing.
    /// </summary>
    public bool IsMoving
    {
        get => Animator?.IsMoving ?? false;
        set => Animator?.IsMoving = value;
    }

    [Inject]
    UnitWalkSystem WalkSystem { get; set; } = null!;

    [Inject]
    CityWays Ways { get; set; } = null!;

    [Inject]
    IVehicleViewPrefabsService Prefabs { get; set; } = null!;

    [Inject]
    ITimeService TimeService { get; set; } = null!;

    public void Initialize()
    {
        // The loader is bound to this object, so it is made once and used again at later calls.
        visualLoader ??= Prefabs.CreatePrefabLoader(type, Object);
        // Two digits are the form of the suffix: 3 becomes "03". This comes before Rebind, since
        // loading the body is what sets Animator.
        ShowVisual(Prefabs.SelectRandomPrefabSuffix(type).ToString("00"));
        WalkController.Initialize(WalkSystem);
        Fsm?.Initialize();
        Animator?.Rebind();
    }

    public void Dispose()
    {
        WalkController.Dispose();
        Fsm?.Disable();
    }

    public void ListenToNavigationEvents(INavigationEventsListener listener) => navigationListener = listener;

    public void StopListeningToNavigationEvents() => navigationListener = null;

    public void ListenToAnimationEvents(IVehicleAnimationsListener listener) => animationsListener = listener;

    public void StopListeningToAnimationEvents() => animationsListener = null;

    public void OnNavigationCompleted() => navigationListener?.OnNavigationCompleted();

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint) =>
        navigationListener?.OnNavigationSegmentCompleted(directionNextPoint);

    public void OnNavigationError(string errorMessage) => navigationListener?.OnNavigationError(errorMessage);

    public void OnAnimationFinished() => animationsListener?.OnAnimationFinished();

    void ShowVisual(string suffix)
    {
        // The previous body's parts must leave the time service before the list is replaced below,
        // as nothing else here remembers them.
        foreach (var scheduled in TimeScheduled)
        {
            TimeService.Unregister(scheduled);
            scheduled.Dispose();
        }
        // When nothing is loaded, Animator keeps its earlier value.
        if (visualLoader?.Load(suffix) is { } body)
            Animator = body.Get<Animator>();
        // Searches everything under the vehicle, switched off or not, so lamps that are dark at
        // the moment are registered too.
        TimeScheduled = Object.GetAllInChildren<ITimeScheduled>(includeInactive: true);
        foreach (var scheduled in TimeScheduled)
        {
            scheduled.Initialize();
            TimeService.Register(scheduled);
        }
    }
}
