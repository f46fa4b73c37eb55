/*
 * Moves and turns one person through its figure's walk and through tweens, and reports the
 * outcome. BindView makes it the figure's navigation listener, so the walk's callbacks come back
 * here. A walk with a final rotation ends in two stages: arrival starts a turn, and the end of
 * that turn counts as completion. Completion stops the person, sends the event to its machine and
 * then tells the external listener. Orders need a figure in the world and throw without one.
 */
using System.Numerics;
using Orvanta.UnitWalk;

namespace Orvanta.People;

/// <summary>Hears where one person gets to.</summary>
public interface IPeopleNavigationEventsListener
{
    void OnTargetPointReached(PeopleController person);

    void OnPathNodeReached(PeopleController person, Vector3 directionNextNode);

    void OnLookDirectionReached(PeopleController person);

    void OnNavigationError(string errorMessage);
}

/// <summary>Sends a person somewhere, and tells its state machine when it has arrived.</summary>
public sealed class PeopleNavigationSubController(PeopleController people, Tweens tweens, EngineLog log) : INavigationEventsListener
{
    public const string NAVIGATION_COMPLETED_EVENT = "NAVIGATION_COMPLETED";

    /// <summary>For state machines of vehicles; a person whose way is unknown stays where it is.</summary>
    public const string NAVIGATION_ERROR_EVENT = "NAVIGATION_ERROR";

    /// <summary>
    /// A single slot: adding a listener replaces the one before, and UnbindView leaves it in place.
    /// </summary>
    IPeopleNavigationEventsListener? externalListener;

    /// <summary>Where the person still has to look once it has arrived.</summary>
    Quaternion? finalRotation;

    /// <summary>
    /// Back to zero after Stop, hence already zero when OnTargetPointReached is called.
    /// </summary>
    public Vector3 finalPoint { get; private set; }

    IPeopleView View => people.BaseView ?? throw new InvalidOperationException($"Person {people.model.id} is not in the world.");

    public void Dispose() => people.BaseView?.Walk.Dispose();

    public void BindView(IPeopleView view) => view.ListenToNavigationEvents(this);

    public void UnbindView(IPeopleView view)
    {
        view.StopListeningToNavigationEvents();
        // Turns are targeted at the transform; one that ran on would keep rotating a figure that
        // is already back in the pool.
        tweens.Kill(view.Transform);
        finalRotation = null;
    }

    public void AddExternalEventsListener(IPeopleNavigationEventsListener listener) => externalListener = listener;

    public void RemoveExternalEventsListener() => externalListener = null;

    public void MoveTo(Vector3 worldPoint) => MoveTo(worldPoint, null);

    /// <summary>Walks to a point and turns there.</summary>
    public void MoveTo(Vector3 worldPoint, Quaternion rotation) => MoveTo(worldPoint, (Quaternion?)rotation);

    /// <summary>Walks along these points, which begin where the person is put.</summary>
    public void MoveThrough(IReadOnlyList<Vector3> path)
    {
        (finalPoint, finalRotation) = (path[path.Count - 1], null);
        // Reached only with at least one point in the path, since the last point has just been
        // read as finalPoint and an empty list throws there.
        View.IsMoving = true;
        View.Walk.MoveWithPath(path);
    }

    public void Teleport(Vector3 worldPoint, Quaternion rotation)
    {
        // Ends walk and turn first, as either would go on changing the position or rotation set
        // next.
        Stop();
        (View.Position, View.Rotation) = (worldPoint, rotation);
    }

    public void Stop()
    {
        (finalPoint, finalRotation) = (Vector3.Zero, null);
        // Stop itself sends no event, so a machine that waits for NAVIGATION_COMPLETED doesn't
        // hear of an interrupted walk.
        View.IsMoving = false;
        View.Walk.ForceStopWalk();
        StopTurning();
    }

    /// <summary>Turns on the spot, which ends like a walk.</summary>
    public void Look(Quaternion rotation) => Turn(rotation).OnComplete(OnNavigationCompleted);

    public void Look(Vector3 forward) => Look(forward.ToLookRotation());

    /// <summary>
    /// Tells only the external listener and not the machine, so it can be used at the corners of a
    /// walk that is still going on.
    /// </summary>
    public Sequence Rotate(Quaternion rotation) =>
        Turn(rotation).OnComplete(() => externalListener?.OnLookDirectionReached(people));

    public void OnNavigationCompleted()
    {
        if (finalRotation is { } rotation)
        {
            // Cleared before the turn, because Look ends in this same method. With a rotation r,
            // arrival turns to r; the second call finds null and goes on to Stop. Left set, it
            // would turn again and again.
            finalRotation = null;
            Look(rotation);
            return;
        }
        Stop();
        people.SendEvent(NAVIGATION_COMPLETED_EVENT);
        externalListener?.OnTargetPointReached(people);
    }

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint)
    {
        StopTurning();
        // The height is dropped so that the person stays upright on slopes. (3, 1, 0) turns it
        // towards (3, 0, 0); (0, 2, 0) becomes zero, which gives no direction to look in, so no
        // turn starts.
        var ahead = directionNextPoint with { Y = 0 };
        if (ahead != Vector3.Zero)
            Rotate(ahead.ToLookRotation());
        externalListener?.OnPathNodeReached(people, ahead);
    }

    public void OnNavigationError(string errorMessage)
    {
        log.Error($"Failed to perform navigation operation for people with ID {people.model.id}\nError:{errorMessage}");
        externalListener?.OnNavigationError(errorMessage);
    }

    void MoveTo(Vector3 worldPoint, Quaternion? rotation)
    {
        (finalPoint, finalRotation) = (worldPoint, rotation);
        View.IsMoving = true;
        View.Walk.MoveWithPathfinding(View.Position, worldPoint, "", "");
    }

    /// <summary>A turn that still runs gives way.</summary>
    Sequence Turn(Quaternion rotation)
    {
        StopTurning();
        var view = View;
        // The time grows with the angle, so the pace of turning is the same for small and large
        // turns: an angle of 90 at a RotationSpeed of 180 gives 0.5.
        var duration = view.Rotation.AngleTo(rotation) / view.RotationSpeed;
        // The tween holds on to the local view, not the View property, which throws once the
        // person has left the world. SetTarget is what lets StopTurning find this tween.
        return tweens.To(() => view.Rotation, value => view.Rotation = value, rotation, duration, Ease.Linear).SetTarget(view.Transform);
    }

    void StopTurning() => tweens.Kill(View.Transform);
}
