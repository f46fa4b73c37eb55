/*
 * Walks one person of the town from goal to goal. Begin has to come first, since it creates the
 * walk controller that the other steps use. When a walk ends, the person asks the town for a rest
 * at its goal: if it is granted, the town calls GoOn later, otherwise the person goes on at once.
 */
using System.Numerics;
using Orvanta.People;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>One of the <see cref="PassersBy"/>.</summary>
/// <param name="pastime">What the person does where it stops.</param>
sealed class PasserBy(PassersBy town, CityWays ways, string pastime) : Component, INavigationUnit, INavigationEventsListener
{
    Animator animator = null!;
    UnitWalkController walk = null!;
    Vector3 goal;

    public float Speed { get; set; }

    public float RotationSpeed => 0;

    public bool IsMoving
    {
        get => animator.IsMoving;
        set => animator.IsMoving = value;
    }

    public PathRequester PathfindingSeeker { get; private set; } = null!;

    /// <summary>Appears in the middle of a walk.</summary>
    public void Begin(UnitWalkSystem walkSystem, IReadOnlyList<Vector3> path)
    {
        animator = Get<Animator>()!;
        animator.Play(pastime);
        // From 1.1 up to just under 1.6; the animator gets the same value, so that the steps fit
        // the pace.
        Speed = 1.1f + Engine.Random.NextSingle() * .5f;
        animator.WalkSpeed = Speed;
        PathfindingSeeker = new PathRequester(Engine.Paths, ways.Pavements);
        // Round corners are turns that cost nothing.
        walk = new UnitWalkController(PathfindingSeeker, this, this, UnitWalkController.ENABLE_CURVE);
        walk.Initialize(walkSystem);
        // With an empty path the person's own position becomes the goal.
        goal = path.LastOrDefault(Transform.Position);
        walk.MoveWithPath(path);
    }

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint)
    {
        // Turns the person only as it sets out. A zero direction has no heading, so the old
        // rotation stays.
        if (IsMoving)
            return;
        IsMoving = true;
        if (directionNextPoint != Vector3.Zero)
            Transform.Rotation = directionNextPoint.ToLookRotation();
    }

    public void OnNavigationCompleted()
    {
        IsMoving = false;
        if (!town.LetRest(this, goal))
            GoOn();
    }

    public void OnNavigationError(string errorMessage) => OnNavigationCompleted();

    public void GoOn()
    {
        goal = ways.AnyPlace(Engine.Random);
        walk.MoveWithPathfinding(Transform.Position, goal, "", "");
    }

    protected override void OnDestroy() => walk.Dispose();
}
