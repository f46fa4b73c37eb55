using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Loads dialogs that are state machines, keeps them below itself, and runs one at a time.</summary>
public sealed class DialogFsmController : Component
{
    SubFSMLoader? loader;

    public string folderPath { get; init; } = "DialogMachines";

    public string prefix { get; init; } = "Dialog_";

    public DialogFsm? CurrentFsm { get; private set; }

    public void Initialize() => loader = new SubFSMLoader(folderPath, prefix, Object);

    public void Dispose() => loader = null;

    /// <summary>Null when there is no dialog of that name.</summary>
    public DialogFsm? LoadDialog(string name)
    {
        if (loader?.Load(name) is not DialogFsm dialog)
            return null;
        dialog.Initialize();
        dialog.SetReferences(this);
        return dialog;
    }

    public void StartDialog(DialogFsm dialog)
    {
        CurrentFsm = dialog;
        dialog.Object.IsActive = true;
        dialog.Enable();
    }

    public void Tick(float deltaTime) => CurrentFsm?.Tick(deltaTime);

    public void FinishCurrentDialog()
    {
        CurrentFsm?.Disable();
        CurrentFsm?.Object.IsActive = false;
        CurrentFsm = null;
    }
}
