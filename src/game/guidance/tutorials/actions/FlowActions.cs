using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>A step of a graph that works with the tutorials themselves.</summary>
public abstract class TutorialAction : StateAction
{
    [Inject]
    protected ITutorialProgressService ProgressService { get; private set; } = null!;

    [Inject]
    protected ITutorialHelper TutorialHelper { get; private set; } = null!;
}

/// <summary>Goes on with another tutorial, or hands the game back when that isn't due. It never finishes its state.</summary>
public class TryToStartTutorial : TutorialAction
{
    public eKinetraTutorial nextTutorialId { get; init; }

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    [Inject]
    IInputService InputService { get; set; } = null!;

    protected override void OnEnter()
    {
        if (TutorialHelper.TryToStartTutorial(nextTutorialId))
            return;
        CameraService.Unlock();
        InputService.UnlockInput();
    }
}

/// <summary>Ends a graph: records its tutorial as done, saves, and tries the next one.</summary>
public sealed class FinishKinetraTutorial : TryToStartTutorial
{
    public required Setting<string> tutorialId { get; init; }

    [Inject]
    ISaveService SaveService { get; set; } = null!;

    protected override void OnEnter()
    {
        TutorialHelper.FinishTutorial(tutorialId.Value);
        SaveService.Save(null);
        base.OnEnter();
    }
}

/// <summary>Notes how far the running tutorial has come, in case the player leaves; see <see cref="HasCompletedStep"/>.</summary>
public sealed class CompleteStep(int step) : TutorialAction
{
    protected override void OnEnter()
    {
        ProgressService.CompleteStep(TutorialHelper.CurrentTutorial.ToString(), step);
        Finish();
    }
}
