namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Lets the people of the studio talk to the player. Scripts and state machines reach the popup only through it.</summary>
public interface IDialogService
{
    /// <summary>True from the popup's first appearing until it has gone.</summary>
    bool IsVisible { get; }

    void Initialize();

    void Tick(float deltaTime);

    void Dispose();

    void StepReached();

    DialogFsm? LoadDialog(string id);

    /// <param name="listener">Is kept until the next dialog starts.</param>
    void StartDialog(DialogFsm dialog, IDialogEventsListener listener);

    void FinishCurrentDialog();

    void ShowPopup(Action? onComplete);

    void HidePopup(Action? onComplete);

    void SetBoxData(DialogBoxData boxData);

    void ShowExtraImage(string imageName);

    void HideExtraImage();

    /// <param name="title">Null for no title plate.</param>
    /// <param name="onLineDispatched">Runs at every dismissal until the next message replaces it.</param>
    void ShowMessage(DialogMessageData message, DialogTitleData? title, Action? onLineDispatched);

    void ShowMessage(DialogMessageData message, DialogTitleData? title, DialogBoxData boxData, Action? onLineDispatched);

    DialogCharacterData? GetActiveCharacterData(string characterId);

    /// <summary>Brings the popup in first, if it is hidden.</summary>
    void ShowCharacter(DialogCharacterData data);

    void HideCharacter(string characterId, eCharacterAlignment exitPoint);
}

/// <summary>Hears how a dialog that is a state machine gets on.</summary>
public interface IDialogEventsListener
{
    void OnDialogFinished();

    void OnDialogStepReached();
}
