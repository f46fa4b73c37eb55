using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>The rule of one of the studio's tutorials. Unless it says otherwise, it may always start and never counts as done.</summary>
public abstract class KinetraTutorialController(ITutorialView view) : TutorialController(view)
{
    [Inject]
    protected StudioProgress Studio { get; private set; } = null!;

    public override bool ShouldStart() => true;

    public override bool ShouldBeCompleted() => false;

    protected override void SetVariables(IFsm controller) => controller.SetString(TutorialHelper.FSM_NAME_ID, Id);

    protected bool HasHad(eKinetraTutorial tutorial) => ProgressService.IsCompleted(tutorial.ToString());
}
