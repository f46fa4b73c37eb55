/*
 * Passes a person's animation requests to the animator of its current figure and reports the end
 * of a motion to whoever asked for it. BindView makes it the figure's listener, and UnbindView
 * ends that before the figure is given back. Without an animator the requests do nothing visible.
 */
namespace Orvanta.People;

/// <summary>Shows what a person does. At most one listener waits for the end; whoever shows something new takes its place.</summary>
public sealed class PeopleAnimationSubController(PeopleController people) : IPeopleAnimationEventsListener
{
    IPeopleView? view;
    IPeopleAnimationEventsListener? listener;

    Animator? Animator => people.BaseView?.Animator;

    public void BindView(IPeopleView view)
    {
        this.view = view;
        view.ListenToAnimationEvents(this);
    }

    public void UnbindView()
    {
        view?.StopListeningToAnimationEvents();
        view = null;
    }

    public void PlayAnimation(string animationName, IPeopleAnimationEventsListener? listener = null)
    {
        // Nobody listens while the animator is being told, so an end reported during the call
        // reaches neither the previous listener nor the new one.
        this.listener = null;
        Animator?.Play(animationName);
        this.listener = listener;
    }

    public void PlayOneShotAnimation(string triggerName, IPeopleAnimationEventsListener? listener = null)
    {
        this.listener = null;
        Animator?.SetTrigger(triggerName);
        this.listener = listener;
    }

    public void EnableState(string parameterName, IPeopleAnimationEventsListener? listener = null) =>
        SetState(parameterName, true, listener);

    public void DisableState(string parameterName, IPeopleAnimationEventsListener? listener = null) =>
        SetState(parameterName, false, listener);

    public void SetMovementSpeed(float movementSpeed) => Animator?.WalkSpeed = movementSpeed;

    public void OnAnimationFinished()
    {
        var waiting = listener;
        // Cleared before the call, because the listener may start another motion from inside it;
        // clearing afterwards would wipe out that new registration.
        listener = null;
        waiting?.OnAnimationFinished();
    }

    void SetState(string parameterName, bool value, IPeopleAnimationEventsListener? listener)
    {
        // Unlike with the one-shot motions, the listener is in place before the parameter changes,
        // so an end reported during SetBool already reaches it.
        this.listener = listener;
        Animator?.SetBool(parameterName, value);
    }
}
