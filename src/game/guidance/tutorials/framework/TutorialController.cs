using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Game;
using Orvanta.StateMachines;

namespace Orvanta.Core.Tutorials;

/// <summary>Stands beside a tutorial that may only start under certain circumstances.</summary>
public interface ITutorialCondition
{
    bool CanEnableTutorial();
}

/// <summary>
/// A tutorial whose progress the server keeps, started by a task of its scene; it stands beside its state machine. The studio's
/// own tutorials don't use it.
/// </summary>
public class TutorialController(string tutorialId) : Component
{
    public const int COMPLETED_PROGRESS_LEVEL = 100_000;

    public string tutorialId { get; } = tutorialId;

    public string progressId => "tutorial_" + tutorialId;

    public string trackingProgressId => "tutorial_track_" + tutorialId;

    public bool isRunning { get; private set; }

    public Action? finishCallback { get; set; }

    Fsm? fsm => Get<Fsm>();

    IEnumerable<StateAction> Actions => fsm?.Machine.States.SelectMany(state => state.Actions) ?? [];

    [Inject]
    UserModel User { get; set; } = null!;

    [Inject]
    IAnalyticsProvider Analytics { get; set; } = null!;

    [Inject]
    IGameDynamicModel DynamicModel { get; set; } = null!;

    [Inject]
    CallFactory Calls { get; set; } = null!;

    [Inject]
    GameSettings Settings { get; set; } = null!;

    [Inject]
    GameOptions Options { get; set; } = null!;

    public bool CanBeEnabled() =>
        fsm is not null
        && !(Options.IsDevelopment && Settings.TUTORIAL_DISABLED)
        && Get<ITutorialCondition>()?.CanEnableTutorial() != false
        && !IsTutorialCompleted();

    /// <summary>Enters the state at which the player has to resume; without one the tutorial counts as completed.</summary>
    public void Enable()
    {
        if (isRunning || fsm is null)
            return;
        fsm.Initialize();
        foreach (var finish in Actions.OfType<FinishTutorial>())
            finish.finishCallback = OnFinished;
        if (FindStateToResume(fsm.Machine) is { } state)
        {
            (isRunning, User.isTutorialRunning, User.currentTutorialId) = (true, true, tutorialId);
            fsm.Machine.Enable(state.Name);
            return;
        }
        if (SetProgress(COMPLETED_PROGRESS_LEVEL))
            TrackTutorialCompletion();
        finishCallback?.Invoke();
    }

    public void Disable()
    {
        isRunning = false;
        if (User.currentTutorialId == tutorialId)
            (User.isTutorialRunning, User.currentTutorialId) = (false, null);
        fsm?.Disable();
    }

    public virtual void ResetTutorial() { }

    /// <summary>Does at once what the steps that are still open would have done, and finishes.</summary>
    public virtual void SkipTutorial()
    {
        var steps = Actions.OfType<ResumableTutorialStep>().ToList();
        var first = steps.Where(step => step.ShouldResume()).Min(step => (int?)step.tutorialStep.Value);
        foreach (var step in steps.Where(step => step.tutorialStep.Value >= first))
            step.SkipTutorialStep();
        Actions.OfType<FinishTutorial>().FirstOrDefault()?.DoFinishTutorial();
    }

    /// <summary>-1 while the server has no record.</summary>
    public int GetProgress() => DynamicModel.GetProgressLevel(progressId);

    public int GetTrackingProgress() => DynamicModel.GetProgressLevel(trackingProgressId);

    public bool IsTutorialCompleted() => GetProgress() == COMPLETED_PROGRESS_LEVEL;

    /// <summary>Whether it was sent: progress never goes down, and completion is never undone. The record changes with the reply.</summary>
    public bool SetProgress(int level) =>
        !IsTutorialCompleted() && (level == COMPLETED_PROGRESS_LEVEL || IsBeyond(progressId, level)) && Send(progressId, level);

    /// <inheritdoc cref="SetProgress"/>
    public bool SetTrackingProgress(int level) => IsBeyond(trackingProgressId, level) && Send(trackingProgressId, level);

    public void TrackTutorialCompletion() => Analytics.SendEvent(new TutorialCompletionEvent(tutorialId));

    /// <summary>The last state whose actions are all steps that want to resume, each earlier than any found before.</summary>
    static MachineState? FindStateToResume(StateMachine machine)
    {
        MachineState? chosen = null;
        ResumableTutorialStep? earliest = null;
        foreach (var state in machine.States)
            if (state.Actions.All(action => action is ResumableTutorialStep step && step.ShouldResume() && IsEarlier(step)))
                (chosen, earliest) = (state, state.Actions is [.., ResumableTutorialStep last] ? last : null);
        return chosen;

        bool IsEarlier(ResumableTutorialStep step) => earliest is null || step.tutorialStep.Value < earliest.tutorialStep.Value;
    }

    bool IsBeyond(string id, int level) => DynamicModel.GetProgressByTemplateId(id) is not { } record || level > record.currentLevel;

    bool Send(string id, int level)
    {
        var call = Calls.Create<CallProgressSet>();
        (call.chapter, call.currentLevel) = (id, level);
        call.Call();
        return true;
    }

    void OnFinished()
    {
        fsm?.Disable();
        isRunning = false;
        finishCallback?.Invoke();
    }
}
