using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Makes the controller of a tutorial; each game has its own.</summary>
public abstract class TutorialControllerFactory
{
    /// <summary>Null for an id that the game has no rule for.</summary>
    public abstract TutorialController? Create(string tutorialId, ITutorialView view);
}

/// <summary>Knows when one tutorial is due, and starts and finishes its view.</summary>
public abstract class TutorialController(ITutorialView view)
{
    bool isSubscribedToEvents;

    public string Id => view.TutorialId;

    public bool IsCompleted => ProgressService.IsCompleted(Id);

    public bool IsPlaying { get; private set; }

    [Inject]
    protected ITutorialProgressService ProgressService { get; private set; } = null!;

    [Inject]
    ITutorialEventsListener EventsListener { get; set; } = null!;

    [Inject]
    EngineLog Log { get; set; } = null!;

    public abstract bool ShouldStart();

    /// <summary>Whether the player has already done what it would teach.</summary>
    public abstract bool ShouldBeCompleted();

    public void Initialize() => view.Initialize();

    public void Dispose() => view.Dispose();

    /// <summary>The first state runs before the variables are set, so it has to wait for a frame.</summary>
    public void Start()
    {
        SubscribeToEvents();
        view.Enable();
        SetVariables(view.Fsm);
        IsPlaying = true;
    }

    public void Finish()
    {
        view.Disable();
        ProgressService.Complete(Id);
        EventsListener.OnTutorialFinished(Id);
        UnSubscribeToEvents();
        IsPlaying = false;
    }

    public void CompleteStep(int step)
    {
        ProgressService.CompleteStep(Id, step);
        EventsListener.OnTutorialStepCompleted(Id, step);
    }

    public void SendEvent(string eventName) => view.SendEvent(eventName);

    public void SubscribeToEvents()
    {
        UnSubscribeToEvents();
        SubscribeToEventsInternal();
        isSubscribedToEvents = true;
    }

    public void UnSubscribeToEvents()
    {
        if (isSubscribedToEvents)
            UnSubscribeToEventsInternal();
        isSubscribedToEvents = false;
    }

    /// <summary>Does nothing for a machine that has no such variable.</summary>
    public void SetSceneObjectReference(StateMachine machine, string name, SceneObject sceneObject)
    {
        if (machine.FindVariable<SceneObject>(name) is not { } variable)
            return;
        variable.Value = sceneObject;
        Log.Info($"#Tutorial# {name} is {sceneObject.Name}");
    }

    protected abstract void SetVariables(IFsm controller);

    protected virtual void SubscribeToEventsInternal() { }

    protected virtual void UnSubscribeToEventsInternal() { }
}
