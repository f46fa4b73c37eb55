/*
 * Runs the visible life of the dialog popup: it slides a message box in and out, changes lines,
 * and turns background clicks into a completed line or OnLineDismissed. Show, Hide and ShowMessage
 * go through BeginChange, which kills the running sequence, so a change that is overtaken never
 * reaches its completion callback. IsChangingVisibility is true from then until a change
 * completes, and clicks are ignored meanwhile. Portraits and the extra image are left to their own
 * content objects.
 */
using Orvanta.Core;
using Orvanta.Core.Audio;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <inheritdoc cref="IDialogPopup"/>
public sealed partial class DialogPopup : Component, IDialogPopup
{
    /// <summary>The name of the button that covers the window: an input lock to it lets the player only read on.</summary>
    public const string BackgroundButtonName = "DialogBackgroundButton";

    const float FinalY = 58;
    const float HiddenY = -100;
    const float Duration = .2f;
    const int DefaultBoxType = 0;

    readonly DialogMessageWidget[] messageBoxes = [new(), new()];
    readonly DialogPopupCharactersContent characters = new();
    readonly DialogPopupExtraImageContent extraImage = new();

    Button backgroundButton = null!;
    CanvasGroup stage = null!;
    DialogMessageWidget currentBox = null!;
    Sequence? sequence;
    /// <summary>
    /// Collects the callbacks passed to Show until the popup has appeared. Hide empties it, so
    /// those callers are never told.
    /// </summary>
    Action? onShown;
    /// <summary>
    /// IsVisible stays true until the popup has slid out, so Show needs this flag to tell a popup
    /// that is leaving from one that stands.
    /// </summary>
    bool isHiding;

    public event Action? OnLineDismissed;

    public event Action? OnClose;

    public event Action? OnLineFinishedDisplaying;

    public bool IsVisible { get; private set; }

    [Inject]
    ISoundService SoundService { get; set; } = null!;

    public bool IsChangingVisibility { get; private set; }

    public void Initialize()
    {
        foreach (var box in messageBoxes)
            box.Initialize();
        // Sets currentBox, which is null until now and which HideInstantly needs below.
        SetDialogBoxData(new DialogBoxData(DefaultBoxType));
        characters.Initialize();
        extraImage.Initialize();
        HideInstantly();
    }

    public void Dispose()
    {
        sequence?.Kill();
        extraImage.Dispose();
        characters.Dispose();
        foreach (var box in messageBoxes)
            box.Dispose();
    }

    public void SubscribeToEvents()
    {
        // Removing the handler first keeps it attached just once, however often this is called;
        // twice would make one click count as two.
        UnSubscribeToEvents();
        backgroundButton.Clicked += OnContinue;
    }

    public void UnSubscribeToEvents() => backgroundButton.Clicked -= OnContinue;

    public void Show(Action? onComplete)
    {
        if (IsVisible && !isHiding)
        {
            onComplete?.Invoke();
            return;
        }
        // On a slow computer a line may already ask while its speaker still waits.
        onShown += onComplete;
        isHiding = false;
        Object.IsActive = true;
        SoundService.PlaySound(Sounds.DialogAppear);
        currentBox.Clear();
        // SetDialogBoxData may have chosen another box since the last appearance, so the boxes are
        // switched here.
        foreach (var box in messageBoxes)
            box.Object.IsActive = box == currentBox;
        BeginChange().Append(currentBox.Group.AppearVertical(HiddenY, FinalY, Duration)).Join(stage.FadeIn(Duration)).OnComplete(() =>
        {
            (IsChangingVisibility, IsVisible) = (false, true);
            SubscribeToEvents();
            var waiting = onShown;
            // Emptied before the callbacks run, so that a callback which hides the popup and shows
            // it again can register anew without being wiped.
            onShown = null;
            waiting?.Invoke();
        });
    }

    public void Hide(Action? onFinished)
    {
        (isHiding, onShown) = (true, null);
        SoundService.PlaySound(Sounds.DialogDisappear);
        currentBox.HideTitle();
        var slide = currentBox.Group.DisappearVertical(0, HiddenY - FinalY, Duration);
        BeginChange().Append(slide).Join(stage.FadeOut(Duration)).OnComplete(() =>
        {
            // Comes before OnClose and onFinished, so that listeners find IsVisible false and may
            // call Show at once. Any later, it would switch off the popup they had just reopened.
            HideInstantly();
            UnSubscribeToEvents();
            OnClose?.Invoke();
            onFinished?.Invoke();
        });
    }

    public void ShowMessage(DialogMessageData message, DialogTitleData? title)
    {
        // The box is held in a local because SetDialogBoxData may change currentBox before the
        // sequence gets to the line.
        var (box, change) = (currentBox, BeginChange());
        if (box.LineContainer.Alpha > 0)
            change.Append(box.LineContainer.FadeOut(Duration));
        // The new line starts while its container is faded out. Its end is reported by the
        // completion of ShowLine, not of this sequence, which only covers the fades.
        change.Append(() => box.ShowLine(message, title).OnComplete(() => OnLineFinishedDisplaying?.Invoke()))
            .Append(box.LineContainer.FadeIn(Duration))
            .OnComplete(() => IsChangingVisibility = false);
    }

    public void ShowMessage(DialogMessageData message, DialogTitleData? title, DialogBoxData boxData)
    {
        SetDialogBoxData(boxData);
        ShowMessage(message, title);
    }

    /// <summary>
    /// A type out of range falls to the nearest box: -1 gives box 0, and 7 gives box 1.
    /// </summary>
    public void SetDialogBoxData(DialogBoxData boxData) =>
        currentBox = messageBoxes[Math.Clamp(boxData.boxType, 0, messageBoxes.Length - 1)];

    public void ShowCharacter(DialogCharacterData data) => characters.ShowCharacter(data);

    public void HideCharacter(string characterId, eCharacterAlignment exitPoint) => characters.HideCharacter(characterId, exitPoint);

    public void ShowExtraImage(Sprite sprite) => extraImage.ShowExtraImage(sprite);

    public void ShowExtraImage(string imageName) => extraImage.ShowExtraImage(imageName);

    public void HideExtraImage() => extraImage.HideExtraImage();

    /// <summary>Whatever change still runs never comes to its end.</summary>
    Sequence BeginChange()
    {
        sequence?.Kill();
        IsChangingVisibility = true;
        return sequence = Engine.Tweens.Sequence();
    }

    void HideInstantly()
    {
        characters.ClearAll();
        Object.IsActive = false;
        stage.Alpha = 0;
        currentBox.HideAt(HiddenY);
        (isHiding, IsVisible, IsChangingVisibility) = (false, false, false);
    }

    /// <summary>
    /// While a line is being typed, a click completes it; only a click on a whole line raises
    /// OnLineDismissed.
    /// </summary>
    void OnContinue()
    {
        if (IsChangingVisibility)
            return;
        if (currentBox.isPlayingLine)
            currentBox.CompleteLine();
        else
            OnLineDismissed?.Invoke();
    }
}
