using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>Receives the visitors that enter and leave the trigger boxes on its object.</summary>
public interface ITriggerListener
{
    void OnTriggerEnter(SceneObject visitor);

    void OnTriggerExit(SceneObject visitor);
}

/// <summary>Lets an object that moves be noticed by doors and gates.</summary>
public sealed class TriggerVisitor : Component
{
    protected override void OnEnable() => Engine.World.Triggers.Visitors.Add(this);

    protected override void OnDisable() => Engine.World.Triggers.Leave(this);
}

/// <summary>Watches frame by frame who stands in which trigger.</summary>
sealed class Triggers(World world)
{
    readonly HashSet<(BoxCollider Trigger, TriggerVisitor Visitor)> inside = [], found = [];

    /// <summary>Where the visitors are, side by side: every trigger looks through all of them.</summary>
    readonly List<Vector3> places = [];

    public List<TriggerVisitor> Visitors { get; } = [];

    public void Update()
    {
        FindWhoIsInside();
        foreach (var (trigger, visitor) in found)
            Enter(trigger, visitor);
        // A set may lose members while it is enumerated.
        foreach (var pair in inside)
            if (!found.Contains(pair))
                Exit(pair.Trigger, pair.Visitor);
    }

    public void Leave(TriggerVisitor visitor)
    {
        Visitors.Remove(visitor);
        foreach (var (trigger, _) in inside.Where(pair => pair.Visitor == visitor).ToArray())
            Exit(trigger, visitor);
    }

    /// <summary>Visitors inside a trigger that is deactivated get their exit event.</summary>
    public void Close(BoxCollider trigger)
    {
        foreach (var (_, visitor) in inside.Where(pair => pair.Trigger == trigger).ToArray())
            Exit(trigger, visitor);
    }

    void FindWhoIsInside()
    {
        places.Clear();
        foreach (var visitor in Visitors)
            places.Add(visitor.Transform.Position);
        found.Clear();
        foreach (var collider in world.Colliders)
            if (collider.IsTrigger)
                FindWhoIsIn(collider, CollectionsMarshal.AsSpan(places));
    }

    /// <summary>The distance rules out nearly everybody before the exact test.</summary>
    void FindWhoIsIn(BoxCollider trigger, ReadOnlySpan<Vector3> places)
    {
        var (middle, reach) = (trigger.Transform.Position, trigger.Center.Length() + trigger.Size.Length());
        for (var i = 0; i < places.Length; i++)
            if (Vector3.DistanceSquared(places[i], middle) <= reach * reach && trigger.Contains(places[i]))
                found.Add((trigger, Visitors[i]));
    }

    /// <summary>An earlier listener of the same frame may have switched off either of the two.</summary>
    void Enter(BoxCollider trigger, TriggerVisitor visitor)
    {
        if (trigger.IsActiveAndEnabled && visitor.IsActiveAndEnabled && inside.Add((trigger, visitor)))
            trigger.Object.Get<ITriggerListener>()?.OnTriggerEnter(visitor.Object);
    }

    void Exit(BoxCollider trigger, TriggerVisitor visitor)
    {
        if (inside.Remove((trigger, visitor)))
            trigger.Object.Get<ITriggerListener>()?.OnTriggerExit(visitor.Object);
    }
}
