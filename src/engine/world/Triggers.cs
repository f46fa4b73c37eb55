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
    readonly HashSet<(BoxCollider Trigger, TriggerVisitor Visitor)> inside = [];

    public List<TriggerVisitor> Visitors { get; } = [];

    public void Update()
    {
        for (var i = 0; i < world.Colliders.Count; i++)
        {
            var trigger = world.Colliders[i];
            if (trigger.IsTrigger)
                for (var j = 0; j < Visitors.Count; j++)
                    Compare(trigger, Visitors[j]);
        }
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

    void Compare(BoxCollider trigger, TriggerVisitor visitor)
    {
        var isInside = trigger.IsNear(visitor.Transform.Position) && trigger.Contains(visitor.Transform.Position);
        if (isInside && inside.Add((trigger, visitor)))
            trigger.Object.Get<ITriggerListener>()?.OnTriggerEnter(visitor.Object);
        else if (!isInside)
            Exit(trigger, visitor);
    }

    void Exit(BoxCollider trigger, TriggerVisitor visitor)
    {
        if (inside.Remove((trigger, visitor)))
            trigger.Object.Get<ITriggerListener>()?.OnTriggerExit(visitor.Object);
    }
}
