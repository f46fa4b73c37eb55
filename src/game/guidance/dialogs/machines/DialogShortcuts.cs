namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Lets a developer try out a dialog that is a state machine.</summary>
public sealed class DialogShortcuts(string dialogName) : Component, IDialogEventsListener
{
    [Inject]
    IDialogService DialogService { get; set; } = null!;

    public void EnableTestDialogFsm()
    {
        if (DialogService.LoadDialog(dialogName) is { } dialog)
            DialogService.StartDialog(dialog, this);
    }

    public void OnDialogFinished() => Engine.Log.Info("#Dialog# Test dialog worked!");

    public void OnDialogStepReached() { }
}
