namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A step of a vehicle's state machine. Machines stay with their pooled view, so it looks its vehicle up every time.</summary>
public abstract class VehicleStateBaseAction : StateAction
{
    protected VehicleController Vehicle { get; private set; } = null!;

    [Inject]
    protected IVehiclesSystem Vehicles { get; private set; } = null!;

    protected sealed override void OnEnter()
    {
        var vehicleId = Machine.Variable<int>(VehicleController.IdVariable).Value;
        if (Vehicles.Find(vehicleId) is not { } vehicle)
        {
            Debug.LogError("Unable to find vehicle with id " + vehicleId);
            Finish();
            return;
        }
        Vehicle = vehicle;
        Act();
    }

    protected abstract void Act();
}

public sealed class VehicleStartEngine : VehicleStateBaseAction
{
    protected override void Act()
    {
        Vehicle.StartEngine();
        Finish();
    }
}

public sealed class VehicleTurnOffEngine : VehicleStateBaseAction
{
    protected override void Act()
    {
        Vehicle.TurnOffEngine();
        Finish();
    }
}

/// <summary>Plays an animation of the body, and sends an event at its end.</summary>
public sealed class PlayVehicleAnimation : VehicleStateBaseAction, IVehicleAnimationsListener
{
    IVehicleView? view;

    public required string animationName { get; init; }

    public required string onAnimationFinishedEvent { get; init; }

    void IVehicleAnimationsListener.OnAnimationFinished()
    {
        view?.StopListeningToAnimationEvents();
        SendEvent(onAnimationFinishedEvent);
    }

    /// <summary>Listens only afterwards, because the animator reports the end of what it played before.</summary>
    protected override void Act()
    {
        view = Vehicle.View;
        view?.Animator?.Play(animationName);
        view?.ListenToAnimationEvents(this);
    }

    protected override void OnExit() => view?.StopListeningToAnimationEvents();
}
