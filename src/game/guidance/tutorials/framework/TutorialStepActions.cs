using Orvanta.Core.Analytics;
using Orvanta.Core.Audio;

namespace Orvanta.Core.Tutorials;

/// <summary>A step in the state machine beside a <see cref="TutorialController"/>. It finishes at once.</summary>
public abstract class TutorialStepAction : StateAction
{
    protected TutorialController Tutorial => ((SceneObject)Machine.Owner!).Get<TutorialController>()!;

    protected sealed override void OnEnter()
    {
        Finish();
        Run();
    }

    protected virtual void Run() { }
}

/// <summary>Marks a state at which a tutorial can go on in a later session; a game derives its own to say when.</summary>
public class ResumableTutorialStep : TutorialStepAction
{
    public Setting<int> tutorialStep { get; init; } = -1;

    public virtual bool ShouldResume() => false;

    public virtual void SkipTutorialStep() { }
}

/// <summary>Reports every step up to this one that hasn't been reported yet.</summary>
public sealed class TrackTutorialStep : TutorialStepAction
{
    public required Setting<int> tutorialStep { get; init; }

    [Inject]
    IAnalyticsProvider Analytics { get; set; } = null!;

    protected override void Run()
    {
        for (var step = Tutorial.GetTrackingProgress() + 1; step <= tutorialStep.Value; step++)
            Analytics.SendEvent(new DesignEvent($"{step}", Categories: ["Tutorial", Tutorial.tutorialId]));
        Tutorial.SetTrackingProgress(tutorialStep.Value);
    }
}

public sealed class SetTutorialProgress : TutorialStepAction
{
    public required Setting<int> progressLevel { get; init; }

    protected override void Run() => Tutorial.SetProgress(progressLevel.Value);
}

/// <summary>Only the named object takes clicks; the graph hears of every click, whether it was let through or not.</summary>
public sealed class FilterInput : TutorialStepAction
{
    public Setting<string> clickableObject { get; init; } = FilteredInputModule.LockMarker;

    public Setting<string>[] clickableWithoutCallbackObjects { get; init; } = [];

    [Inject]
    FilteredInputModule Input { get; set; } = null!;

    protected override void Run()
    {
        Input.clickableObject = clickableObject.Value;
        Input.clickableWithoutCallbackObjects = Array.ConvertAll(clickableWithoutCallbackObjects, name => name.Value);
        Input.onTouchHandled = () => SendEvent("OnTouchHandled");
        Input.onTouchUnhandled = () => SendEvent("OnTouchUnhandled");
    }
}

public class UnfilterInput : TutorialStepAction
{
    [Inject]
    FilteredInputModule Input { get; set; } = null!;

    protected override void Run()
    {
        (Input.clickableObject, Input.clickableWithoutCallbackObjects) = (null, null);
        (Input.onTouchHandled, Input.onTouchUnhandled) = (null, null);
    }
}

/// <summary>Ends the tutorial and frees the input. It doesn't set the progress: a <see cref="SetTutorialProgress"/> does.</summary>
public class FinishTutorial : UnfilterInput
{
    public Action? finishCallback { get; set; }

    [Inject]
    UserModel User { get; set; } = null!;

    public virtual void DoFinishTutorial()
    {
        base.Run();
        (User.isTutorialRunning, User.currentTutorialId) = (false, null);
        Tutorial.TrackTutorialCompletion();
        finishCallback?.Invoke();
    }

    protected override void Run() => DoFinishTutorial();
}

public sealed class PlaySound : TutorialStepAction
{
    public required Setting<string> soundName { get; init; }

    [Inject]
    ISoundService SoundService { get; set; } = null!;

    protected override void Run() => SoundService.PlaySound(soundName.Value);
}
