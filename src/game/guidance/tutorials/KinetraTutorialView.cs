/*
 * Joins a tutorial's view, state machine and guard in one scene object. Initialize hides the
 * object, Enable shows it and then starts the machine, and Disable only hides it again; the
 * machine is disposed separately, by Dispose.
 */
using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>The object that carries a tutorial's state machine; it is active only while the tutorial plays.</summary>
public sealed class KinetraTutorialView(eKinetraTutorial tutorialId) : Component, ITutorialView, ITutorialSetting
{
    public string TutorialId { get; } = tutorialId.ToString();

    public string Id => TutorialId;

    public int Steps { get; set; } = 1;

    public int LastCompletedStep { get; set; }

    public ITutorialView View => this;

    /// <summary>
    /// Looked up at first use and then kept, since Create constructs the view before the state
    /// machine that sits beside it.
    /// </summary>
    public IFsm Fsm => field ??= Get<IFsm>()!;

    public static SceneObject Create(eKinetraTutorial id, StateMachineGraph graph) => new(id.ToString())
    {
        new KinetraTutorialView(id), new Fsm(graph) { isManualUpdate = false }, new TutorialGuard(),
    };

    public void Initialize() => Object.IsActive = false;

    public void Enable()
    {
        Object.IsActive = true;
        Fsm.Initialize();
        Fsm.Enable();
    }

    public void Disable() => Object.IsActive = false;

    public void SendEvent(string eventName) => Fsm.SendEvent(eventName);

    public void Dispose() => Fsm.Dispose();
}
