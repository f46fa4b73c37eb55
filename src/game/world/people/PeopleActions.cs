/*
 * Steps that a state machine can have a person take: walk, turn, stop, animate, pass on an event
 * or a value, leave the city. The base class looks the person up when the state is entered, and
 * the step then hands its settings to that person's sub-controllers, its machine or PeopleSystem.
 * The step is finished right away, so a walk, turn or motion runs on afterwards and its end
 * arrives as an event.
 */
using System.Numerics;

namespace Orvanta.People;

public sealed class PeopleMoveToPoint : PeopleStateBaseAction
{
    public Setting<Vector3> worldPoint { get; init; }

    public Setting<bool> hasToLook { get; init; }

    public Setting<Quaternion> rotation { get; init; }

    public Setting<bool> hasToChangeSpeed { get; init; }

    public Setting<float> speed { get; init; }

    protected override void OnEnterInternal()
    {
        // The speed has to change before MoveTo, which sets IsMoving and thereby copies the
        // figure's Speed to the animator; set later, it would leave the legs at the old pace.
        if (hasToChangeSpeed.Value && Person.BaseView is { } view)
            view.Speed = speed.Value;
        if (hasToLook.Value)
            Person.Navigation.MoveTo(worldPoint.Value, rotation.Value);
        else
            Person.Navigation.MoveTo(worldPoint.Value);
    }
}

public sealed class PeopleRotate : PeopleStateBaseAction
{
    public Setting<Quaternion> rotation { get; init; }

    protected override void OnEnterInternal() => Person.Navigation.Look(rotation.Value);
}

public sealed class PeopleStopMoving : PeopleStateBaseAction
{
    protected override void OnEnterInternal() => Person.Navigation.Stop();
}

/// <summary>Shows a motion and sends an event when it is over, whatever the person's machine does by then.</summary>
public abstract class PeopleAnimationAction : PeopleStateBaseAction, IPeopleAnimationEventsListener
{
    public string? onAnimationFinishedEvent { get; init; }

    void IPeopleAnimationEventsListener.OnAnimationFinished() => SendEvent(onAnimationFinishedEvent);
}

public sealed class PeopleChangeAnimationState : PeopleAnimationAction
{
    public Setting<string> parameterName { get; init; }

    public Setting<bool> parameterValue { get; init; }

    protected override void OnEnterInternal()
    {
        if (parameterValue.Value)
            Person.Animation.EnableState(parameterName.Value, this);
        else
            Person.Animation.DisableState(parameterName.Value, this);
    }
}

public sealed class PeopleTriggerAnimation : PeopleAnimationAction
{
    public Setting<string> triggerName { get; init; }

    protected override void OnEnterInternal() => Person.Animation.PlayOneShotAnimation(triggerName.Value, this);
}

public sealed class PeopleSendEvent : PeopleStateBaseAction
{
    public Setting<string> eventName { get; init; }

    protected override void OnEnterInternal() => Person.SendEvent(eventName.Value);
}

public sealed class PeopleSendStringData : PeopleStateBaseAction
{
    public Setting<string> variableName { get; init; }

    public Setting<string> variableValue { get; init; }

    /// <summary>
    /// Only stores the value and sends no event, so the machine has to read the variable itself.
    /// Without a machine nothing is stored.
    /// </summary>
    protected override void OnEnterInternal() => Person.Fsm?.SetString(variableName.Value, variableValue.Value);
}

/// <summary>Takes the person out of the city for good.</summary>
public sealed class PeopleDespawn : PeopleStateBaseAction
{
    /// <summary>
    /// Disposes the person in the middle of its own step; the base class still calls Finish after
    /// this returns.
    /// </summary>
    protected override void OnEnterInternal() => PeopleSystem.Despawn(Person.model.id);
}
