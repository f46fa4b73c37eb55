using Orvanta.StateMachines;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A vehicle as it is seen in the city.</summary>
public interface IVehicleView : INavigationUnit, INavigationEventsListener
{
    IFsm? Fsm { get; }

    UnitWalkController WalkController { get; }

    Animator? Animator { get; }

    /// <summary>Where people get in and out.</summary>
    Transform DoorPoint { get; }

    void Initialize();

    void Dispose();

    void ListenToNavigationEvents(INavigationEventsListener listener);

    void StopListeningToNavigationEvents();

    void ListenToAnimationEvents(IVehicleAnimationsListener listener);

    void StopListeningToAnimationEvents();
}

public interface IVehicleAnimationsListener
{
    void OnAnimationFinished();
}
