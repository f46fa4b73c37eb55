/*
 * Owns a walk system from OnAwake to OnDestroy and drives it once a frame. Update first handles
 * the keys: A adds a unit, D removes the newest, and the others steer the one spawned last. Then
 * it moves the walk system on by one job.
 */
using Orvanta.UnitWalk;

namespace Orvanta.Walk.Tests;

/// <summary>Runs a walk system of its own, and lets the keyboard add, remove and steer units.</summary>
public sealed class WalkDemoController : Component, IUpdated
{
    static readonly (Key Key, float Speed)[] speeds = [(Key.One, 1), (Key.Two, 3), (Key.Three, 5)];

    readonly List<WalkTestUnitController> unitsInScene = [];

    UnitWalkSystem walkSystem = null!;
    WalkTestUnitController? _latest;

    public required Template unitTemplate { get; init; }

    public required SceneObject unitsContainer { get; init; }

    void IUpdated.Update(float delta)
    {
        if (Engine.Input.IsKeyDown(Key.A))
            Spawn();
        else if (Engine.Input.IsKeyDown(Key.D))
            Despawn();
        // Despawn doesn't change _latest, so once that unit is destroyed the steering keys do
        // nothing until the next spawn, even if older units remain.
        if (_latest is { IsAlive: true })
            Steer(_latest);

        // The job started in the previous frame has to end before its events are processed, and
        // only then does the next one start with this frame's delta.
        walkSystem.EndJob();
        walkSystem.ProcessEvents();
        walkSystem.StartJob(delta);
    }

    protected override void OnAwake() => walkSystem = new UnitWalkSystem(Engine.Preferences, Engine.Log);

    protected override void OnStart() => walkSystem.Initialize(Engine.Time.Now);

    protected override void OnDestroy() => walkSystem.Finish();

    void Spawn()
    {
        _latest = unitTemplate.Create(unitsContainer).Get<WalkTestUnitController>()!;
        unitsInScene.Add(_latest);
        _latest.Initialize(walkSystem);
    }

    void Despawn()
    {
        // An empty list doesn't match the pattern, so the key then has no effect.
        if (unitsInScene is not [.., var last])
            return;
        last.Dispose();
        last.Object.Destroy();
        unitsInScene.Remove(last);
    }

    void Steer(WalkTestUnitController unit)
    {
        if (Engine.Input.IsKeyDown(Key.Space))
            unit.Toggle();
        foreach (var (key, speed) in speeds)
            if (Engine.Input.IsKeyDown(key))
                unit.ApplySpeed(speed);
    }
}
