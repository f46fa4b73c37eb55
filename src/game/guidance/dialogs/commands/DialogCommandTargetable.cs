using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A command that acts on an object which it knows by name, and looks for only when it runs.</summary>
public abstract class DialogCommandTargetable : DialogCommandBase
{
    /// <summary>Seconds that a menu may take to show the target.</summary>
    const double Patience = 2;

    protected string TargetName { get; set; } = "";

    protected SceneObject? Target { get; private set; }

    [Inject]
    GuidanceTargets Targets { get; set; } = null!;

    [Inject]
    GameTime Time { get; set; } = null!;

    [Inject]
    protected EngineLog Log { get; private set; } = null!;

    /// <summary>A target that is missing is reported; the command then ends without doing anything.</summary>
    protected SceneObject? FindTarget()
    {
        Target = Targets.Find(TargetName);
        if (Target is null)
            Report();
        return Target;
    }

    /// <summary>The same for what a menu may still be about to show, or has on another page.</summary>
    protected Wait AwaitTarget()
    {
        var end = Time.Now + Patience;
        return Wait.Until(() =>
        {
            Target = Targets.BringIntoSight(TargetName);
            if (Target is null && Time.Now >= end)
                Report();
            return Target is not null || Time.Now >= end;
        });
    }

    void Report() => Log.Warning($"#Dialog# No active object is named {TargetName}.");
}
