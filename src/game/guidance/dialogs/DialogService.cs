/*
 * Passes dialog calls on to the popup and the state machine controller, and remembers what spans
 * several calls: the listener of the dialog, the callback of the line and the latest data of each
 * character on show. Initialize has to run before lines are shown, since it subscribes to the
 * popup's dismissals; Dispose undoes that. Without a controller, the calls for state machines do
 * nothing and LoadDialog returns null.
 */
namespace Orvanta.Kinetra.Modules.Dialogs;

/// <inheritdoc/>
/// <param name="fsmController">Null in a scene whose dialogs are all scripts.</param>
public sealed class DialogService(IDialogPopup popup, DialogFsmController? fsmController) : IDialogService
{
    readonly Dictionary<string, DialogCharacterData> activeCharacters = [];

    Action? onLineDismissed;
    IDialogEventsListener? eventsListener;

    public bool IsVisible => popup.IsVisible || popup.IsChangingVisibility;

    public void Initialize()
    {
        activeCharacters.Clear();
        popup.Initialize();
        fsmController?.Initialize();
        // Removing the handler first keeps it subscribed once even when Initialize runs again;
        // with two subscriptions, one dismissal would run the line's callback twice.
        popup.OnLineDismissed -= OnLineDismissed;
        popup.OnLineDismissed += OnLineDismissed;
    }

    public void Tick(float deltaTime) => fsmController?.Tick(deltaTime);

    public void Dispose()
    {
        popup.OnLineDismissed -= OnLineDismissed;
        activeCharacters.Clear();
        popup.Dispose();
        fsmController?.Dispose();
    }

    public void StepReached() => eventsListener?.OnDialogStepReached();

    public DialogFsm? LoadDialog(string id) => fsmController?.LoadDialog(id);

    public void StartDialog(DialogFsm dialog, IDialogEventsListener listener)
    {
        eventsListener = listener;
        fsmController?.StartDialog(dialog);
    }

    public void FinishCurrentDialog()
    {
        // The machine is finished before the listener hears of it, so a listener that starts the
        // next dialog from its callback doesn't have that one ended by this call.
        fsmController?.FinishCurrentDialog();
        eventsListener?.OnDialogFinished();
    }

    public void ShowPopup(Action? onComplete) => popup.Show(onComplete);

    public void HidePopup(Action? onComplete) => popup.Hide(onComplete);

    public void SetBoxData(DialogBoxData boxData) => popup.SetDialogBoxData(boxData);

    public void ShowExtraImage(string imageName) => popup.ShowExtraImage(imageName);

    public void HideExtraImage() => popup.HideExtraImage();

    public void ShowMessage(DialogMessageData message, DialogTitleData? title, Action? onLineDispatched)
    {
        // Stored before the popup gets the message, so that a dismissal raised while it is being
        // shown already meets the new callback.
        onLineDismissed = onLineDispatched;
        popup.ShowMessage(message, title);
    }

    public void ShowMessage(DialogMessageData message, DialogTitleData? title, DialogBoxData boxData, Action? onLineDispatched)
    {
        onLineDismissed = onLineDispatched;
        popup.ShowMessage(message, title, boxData);
    }

    public DialogCharacterData? GetActiveCharacterData(string characterId) => activeCharacters.GetValueOrDefault(characterId);

    public void ShowCharacter(DialogCharacterData data)
    {
        // The portrait is handed over as the popup's completion callback, while the data is
        // recorded right after the call, without waiting for that callback.
        popup.Show(() => popup.ShowCharacter(data));
        activeCharacters[data.characterId] = data;
    }

    public void HideCharacter(string characterId, eCharacterAlignment exitPoint)
    {
        popup.HideCharacter(characterId, exitPoint);
        activeCharacters.Remove(characterId);
    }

    void OnLineDismissed() => onLineDismissed?.Invoke();
}
