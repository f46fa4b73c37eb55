using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A command that acts on an object which it knows by name, and looks for only when it runs.</summary>
public abstract class DialogCommandTargetable : DialogCommandBase
{
    protected string TargetName { get; set; } = "";

    protected SceneObject? Target { get; private set; }

    [Inject]
    GuidanceTargets Targets { get; set; } = null!;

    [Inject]
    protected EngineLog Log { get; private set; } = null!;

    /// <summary>A target that is missing is reported; the command then ends without doing anything.</summary>
    protected SceneObject? FindTarget()
    {
        Target = Targets.Find(TargetName);
        if (Target is null)
            Log.Warning($"#Dialog# No active object is named {TargetName}.");
        return Target;
    }
}
