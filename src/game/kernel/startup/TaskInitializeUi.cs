namespace Orvanta.Core.Game.UI;

/// <summary>Sets up the menus of a scene that has no <see cref="Kinetra.Game.GameSystem"/> to do it.</summary>
public sealed class TaskInitializeUi : Task
{
    public required UISystem uiSystem { get; init; }

    protected override void DoStart()
    {
        uiSystem.Initialize();
        Complete();
    }
}
