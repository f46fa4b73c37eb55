using Orvanta.Kinetra.Modules.Dialogs;

namespace Orvanta;

/// <summary>Plays the test script. It stands on its button, which is gone while the script runs.</summary>
public sealed class TestDialog : Component
{
    const string Script = "Dialogs/dialog_test";

    [Inject]
    DialogFromFileSystem DialogFromFileSystem { get; set; } = null!;

    [Inject]
    IDialogService DialogService { get; set; } = null!;

    public void OnTestDialog()
    {
        Object.IsActive = false;
        DialogFromFileSystem.LaunchFromFile(Script, () => Object.IsActive = true);
    }

    protected override void OnStart() => DialogService.Initialize();
}
