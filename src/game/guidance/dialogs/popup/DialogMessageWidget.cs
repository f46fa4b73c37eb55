/*
 * Shows one line at a time in the message box. ShowLine sets title, text and colours and starts
 * the typing, and CompleteLine cuts that short. Typing and tinting run as separate sequences, so
 * finishing a line early leaves its colours fading at their own pace. Build has to come first,
 * since it creates the label, images and arrow used here.
 */
using Orvanta.Core.Game.Utils;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>One message box: it types a line letter by letter, then shows the arrow that invites the player to go on.</summary>
public sealed partial class DialogMessageWidget : Component
{
    const float FadeDuration = .2f;

    readonly DialogTitleWidget title = new();

    Label messageLabel = null!;
    Image background = null!;
    Image border = null!;
    Image arrowImage = null!;
    Animator arrowAnimation = null!;
    CanvasGroup arrowGroup = null!;
    Sequence? lineSequence;
    Sequence? colorSequence;

    public CanvasGroup Group { get; } = new() { BlocksPointer = false };

    /// <summary>Fades the text alone.</summary>
    public CanvasGroup LineContainer { get; } = new();

    /// <summary>
    /// Falls back to false only through the step in ShowLine's sequence, so it stays true until the
    /// typing has ended or been completed.
    /// </summary>
    public bool isPlayingLine { get; private set; }

    [Inject]
    IColorLibrary Colors { get; set; } = null!;

    public void Initialize() => title.Initialize();

    public void Dispose()
    {
        title.Dispose();
        // Killed, not completed, so that no more steps touch the label or the arrow.
        lineSequence?.Kill();
        colorSequence?.Kill();
    }

    /// <summary>Nothing of the last dialog is seen when the box comes in again.</summary>
    public void Clear()
    {
        // Has to come before the resets below: completing a line brings its arrow in, which would
        // then be left visible.
        CompleteLine();
        messageLabel.Text = "";
        (LineContainer.Alpha, arrowGroup.Alpha) = (0, 0);
    }

    public void HideAt(float height)
    {
        // The box must sit on a UIObject, as Build arranges. Only the height changes, at once and
        // without a fade.
        var rect = ((UIObject)Object).Rect;
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = height };
        Group.Alpha = 0;
        Object.IsActive = false;
    }

    public void HideTitle() => title.Hide();

    /// <summary>The typing, which completes when the line stands there whole.</summary>
    public Sequence ShowLine(DialogMessageData message, DialogTitleData? titleData)
    {
        // A narrator's line has no title, and the one from the line before may still be up.
        if (titleData is null)
            title.Hide();
        else
            title.Show(titleData);
        // Ends the old line before the label changes; its sequence would otherwise go on setting
        // the visible characters and the arrow of the new one.
        CompleteLine();
        messageLabel.Text = message.Message(Engine.Texts);
        (messageLabel.VisibleCharacters, arrowGroup.Alpha, isPlayingLine) = (0, 0, true);
        TintFor(message.colorCode);

        // Read only now, because it depends on the new text. Divided by the speed it gives the
        // typing time: 60 characters at speed 30 take 2 seconds.
        var length = messageLabel.Length;
        // The flag drops between typing and arrow, so the line already counts as whole while the
        // arrow fades in and starts to nod. The sequence as a whole lasts FadeDuration longer than
        // the typing.
        return lineSequence = Engine.Tweens.Sequence().SetId("UI")
            .Append(Tween.Between(0, length, length / message.textSpeed, count => messageLabel.VisibleCharacters = count, Ease.Linear))
            .Append(() => isPlayingLine = false)
            .Append(arrowGroup.FadeTo(1, FadeDuration))
            .Join(() => arrowAnimation.Play(NodState));
    }

    public void CompleteLine() => lineSequence?.Complete();

    void TintFor(string colorCode)
    {
        // Stops the old fade where it is, so two sequences don't pull at the same colours and the
        // new one starts from what is on screen.
        colorSequence?.Kill();
        colorSequence = Engine.Tweens.Sequence().SetId("UI")
            .Join(Tint(background, "dialog_background_"))
            .Join(Tint(border, "dialog_border_"))
            .Join(Tint(messageLabel, "dialog_message_"))
            .Join(Tint(arrowImage, "dialog_border_"));

        // Code "NARRATOR" looks up "dialog_background_NARRATOR", and likewise for border and
        // message. A new code needs those three colours; the arrow shares the border's.
        Tween Tint(Graphic graphic, string key) => graphic.TintTo(Colors.GetAssociatedColor(key + colorCode), FadeDuration);
    }
}
