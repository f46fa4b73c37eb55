using Orvanta.StateMachines;
using Orvanta.UnitWalk;

namespace Orvanta.People;

/// <summary>A person as it is seen in the city: a figure that walks, moves its limbs and follows a state machine.</summary>
public interface IPeopleView : INavigationUnit, INavigationEventsListener
{
    IFsm? Fsm { get; }

    UnitWalkController Walk { get; }

    /// <summary>None while there is no figure to move.</summary>
    Animator? Animator { get; }

    void Initialize(UnitWalkSystem walkSystem);

    void Dispose();

    void Show();

    void Hide();

    void ListenToNavigationEvents(INavigationEventsListener listener);

    void StopListeningToNavigationEvents();

    void ListenToAnimationEvents(IPeopleAnimationEventsListener animationListener);

    void StopListeningToAnimationEvents();
}

/// <summary>Waits for a person to have ended what it was shown doing.</summary>
public interface IPeopleAnimationEventsListener
{
    void OnAnimationFinished();
}
