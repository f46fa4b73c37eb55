/*
 * Joins a figure to its walk, state machine and animator. It gives itself to the walk controller
 * as the unit to move and as the listener, then passes the callbacks on to the one navigation
 * listener; the end of an animation goes to the animation listener in the same way. Callbacks
 * without a listener are dropped.
 */
using System.Numerics;
using Orvanta.StateMachines;
using Orvanta.UnitWalk;

namespace Orvanta.People;

/// <summary>What all figures of people share: a walk of their own, and one listener each for their ways and their motions.</summary>
public abstract class PeopleView : Component, IPeopleView
{
    INavigationEventsListener? navigationListener;
    IPeopleAnimationEventsListener? animationListener;

    public IFsm? Fsm => field ??= Get<IFsm>();

    /// <summary>
    /// Made on first use, because the seeker behind it needs the injected Ways. Dispose keeps the
    /// object, so a figure lent again initializes the same walk.
    /// </summary>
    public UnitWalkController Walk => field ??= new UnitWalkController(PathfindingSeeker, this, this, UnitWalkController.DISABLE_CURVE);

    public abstract Animator? Animator { get; }

    public abstract float Speed { get; set; }

    public abstract float RotationSpeed { get; }

    public PathRequester PathfindingSeeker => field ??= new PathRequester(Engine.Paths, Ways.Pavements);

    /// <summary>
    /// The animator holds this flag; without one it reads false and setting it does nothing.
    /// </summary>
    public bool IsMoving
    {
        get => Animator?.IsMoving ?? false;
        set
        {
            Animator?.IsMoving = value;
            // The pace is copied only here, so a change of Speed shows in the legs with the next
            // assignment, even one of the same value.
            Animator?.WalkSpeed = Speed;
        }
    }

    [Inject]
    CityWays Ways { get; set; } = null!;

    public virtual void Initialize(UnitWalkSystem walkSystem)
    {
        Walk.Initialize(walkSystem);
        // Initialized but not enabled: PeopleController does that once its listeners are bound.
        Fsm?.Initialize();
    }

    public virtual void Dispose()
    {
        Walk.Dispose();
        Fsm?.Disable();
    }

    public abstract void Show();

    public abstract void Hide();

    public void ListenToNavigationEvents(INavigationEventsListener listener) => navigationListener = listener;

    public void StopListeningToNavigationEvents() => navigationListener = null;

    public void ListenToAnimationEvents(IPeopleAnimationEventsListener animationListener) => this.animationListener = animationListener;

    public void StopListeningToAnimationEvents() => animationListener = null;

    public void OnNavigationCompleted() => navigationListener?.OnNavigationCompleted();

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint) =>
        navigationListener?.OnNavigationSegmentCompleted(directionNextPoint);

    public void OnNavigationError(string errorMessage) => navigationListener?.OnNavigationError(errorMessage);

    public void OnAnimationFinished() => animationListener?.OnAnimationFinished();
}
