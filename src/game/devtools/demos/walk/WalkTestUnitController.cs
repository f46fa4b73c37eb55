using System.Numerics;
using Orvanta.Core;
using Orvanta.UnitWalk;

namespace Orvanta.Walk.Tests;

/// <summary>Sends a test unit from one random point to the next, and turns it at the corners.</summary>
public sealed class WalkTestUnitController(WalkTestUnit unit) : Component, IDisposable
{
    /// <summary>A unit doesn't turn towards a point whose squared distance from the origin is as small.</summary>
    const float NearOrigin = .1f;

    UnitWalkController? walkController;

    /// <summary>Turns at the unit's rotation speed instead of at once.</summary>
    public bool faceSegmentSmoothed { get; init; } = true;

    public bool useCurves { get; init; }

    /// <summary>How far a goal may lie from the origin along x.</summary>
    public float widthMovement { get; init; } = 50;

    /// <summary>The same along z.</summary>
    public float heightMovement { get; init; } = 50;

    public void Initialize(UnitWalkSystem walkSystem)
    {
        unit.Initialize();
        walkController ??= new UnitWalkController(unit.PathfindingSeeker, unit, new WalkTestEventListener(this), useCurves);
        walkController.Initialize(walkSystem);
        GoToRandomPoint();
    }

    public void GoToRandomPoint()
    {
        var x = Engine.Random.Within(new Vector2(-widthMovement, widthMovement));
        var z = Engine.Random.Within(new Vector2(-heightMovement, heightMovement));
        unit.IsMoving = true;
        // This ends the walk before it. Without names, the path isn't taken from the cache.
        walkController?.MoveWithPathfinding(unit.Transform.Position, new Vector3(x, 0, z), from: "", to: "");
    }

    public void Toggle()
    {
        if (walkController is { IsPaused: true })
            walkController.Resume();
        else
            walkController?.Pause();
    }

    public void ApplySpeed(float speed) => walkController?.ApplyNewSpeed(speed);

    public void LookAt(Vector3 directionNextPoint)
    {
        if (!unit.IsAlive)
            return;
        var (body, ahead) = (unit.Transform, directionNextPoint with { Y = 0 });
        Engine.Tweens.Kill(body);
        if (ahead == Vector3.Zero || (body.Position + ahead).LengthSquared() <= NearOrigin)
            return;

        var target = ahead.ToLookRotation();
        var seconds = body.Rotation.AngleTo(target) / unit.RotationSpeed;
        if (faceSegmentSmoothed)
            Engine.Tweens.To(() => body.Rotation, turn => body.Rotation = turn, target, seconds, Ease.Linear).SetTarget(body);
        else
            body.Rotation = target;
    }

    public void Dispose()
    {
        walkController?.Dispose();
        walkController = null;
    }
}
