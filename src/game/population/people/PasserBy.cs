using System.Numerics;
using Orvanta.People;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>One of the <see cref="PassersBy"/>.</summary>
/// <param name="pastime">What the person does where it stops.</param>
sealed class PasserBy(CityWays ways, string pastime) : Component, INavigationUnit, INavigationEventsListener
{
    const float ShortestRest = 1, LongestRest = 8;

    Animator animator = null!;
    UnitWalkController walk = null!;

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
        Speed = 1.1f + Engine.Random.NextSingle() * .5f;
        animator.WalkSpeed = Speed;
        PathfindingSeeker = new PathRequester(Engine.Paths, ways.Pavements);
        // Round corners are turns that cost nothing.
        walk = new UnitWalkController(PathfindingSeeker, this, this, UnitWalkController.ENABLE_CURVE);
        walk.Initialize(walkSystem);
        walk.MoveWithPath(path);
    }

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint)
    {
        if (IsMoving)
            return;
        IsMoving = true;
        if (directionNextPoint != Vector3.Zero)
            Transform.Rotation = directionNextPoint.ToLookRotation();
    }

    public void OnNavigationCompleted()
    {
        IsMoving = false;
        Engine.Tweens.Sequence().AppendInterval(float.Lerp(ShortestRest, LongestRest, Engine.Random.NextSingle())).Append(GoOn);
    }

    public void OnNavigationError(string errorMessage) => OnNavigationCompleted();

    protected override void OnDestroy() => walk.Dispose();

    void GoOn()
    {
        if (IsAlive)
            walk.MoveWithPathfinding(Transform.Position, ways.AnyPlace(Engine.Random), "", "");
    }
}
