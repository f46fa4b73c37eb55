using System.Numerics;
using Orvanta.Kinetra.DevTools;
using Orvanta.StateMachines;

namespace Orvanta.FSM.Demo.Scripts.Actions;

/// <summary>Turns the cube about one of its own axes in every frame, however long that lasts.</summary>
public abstract class AnimateRotation(Vector3 axis) : StateAction
{
    public required Setting<SceneObject> cube { get; init; }

    /// <summary>Degrees a frame.</summary>
    public required Setting<float> speed { get; init; }

    protected override void OnUpdate(float delta)
    {
        var transform = cube.Value.Transform;
        var step = Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(speed.Value));
        transform.LocalRotation = Quaternion.Normalize(transform.LocalRotation * step);
    }
}

public sealed class AnimateHorizontal() : AnimateRotation(Vector3.UnitY);

public sealed class AnimateVertical() : AnimateRotation(Vector3.UnitX);

/// <summary>Undoes all turns of the cube.</summary>
public sealed class Reset : StateAction
{
    public required Setting<SceneObject> cube { get; init; }

    protected override void OnEnter()
    {
        cube.Value.Transform.LocalRotation = Quaternion.Identity;
        Finish();
    }
}

public sealed class SetRandomMaterialColor : StateAction
{
    public required Setting<SceneObject> cube { get; init; }

    protected override void OnEnter()
    {
        cube.Value.Get<ModelRenderer>()!.Material = cube.Value.Engine.Random.NextMaterial();
        Finish();
    }
}

/// <summary>Hands the ticks and events to a child machine.</summary>
public sealed class GoToChild : StateAction
{
    public required Setting<SceneObject> childObject { get; init; }

    protected override void OnEnter()
    {
        childObject.Value.Get<Fsm>()!.Enable();
        Finish();
    }
}

/// <summary>Ends a child machine, and wakes its parent with an event.</summary>
public sealed class ReturnToParent : StateAction
{
    public required Setting<SceneObject> fsmObject { get; init; }

    public required Setting<string> eventToParent { get; init; }

    protected override void OnEnter()
    {
        var child = fsmObject.Value.Get<Fsm>()!;
        child.Disable();
        child.Parent?.SendEvent(eventToParent.Value);
        Finish();
    }
}
