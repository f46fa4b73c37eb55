namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>The box over the game in which lines are typed, with the portraits of those who speak.</summary>
public interface IDialogPopup
{
    /// <summary>The player has clicked on a line that stood there whole.</summary>
    event Action? OnLineDismissed;

    event Action? OnClose;

    event Action? OnLineFinishedDisplaying;

    bool IsVisible { get; }

    /// <summary>It is coming, going or changing lines, and ignores clicks meanwhile.</summary>
    bool IsChangingVisibility { get; }

    void Initialize();

    void Dispose();

    void SubscribeToEvents();

    void UnSubscribeToEvents();

    void Show(Action? onComplete);

    /// <summary>Cancels an appearance that still runs: wait for <see cref="Show"/> first.</summary>
    void ShowMessage(DialogMessageData message, DialogTitleData? title);

    void ShowMessage(DialogMessageData message, DialogTitleData? title, DialogBoxData boxData);

    void ShowCharacter(DialogCharacterData data);

    void HideCharacter(string characterId, eCharacterAlignment exitPoint);

    void ShowExtraImage(Sprite sprite);

    void ShowExtraImage(string imageName);

    /// <summary>The box is seen from the popup's next appearance on.</summary>
    void SetDialogBoxData(DialogBoxData boxData);

    void HideExtraImage();

    void Hide(Action? onFinished);
}
