/*
 * Builds the popup's object tree, hidden at first, and fills the fields backgroundButton and
 * stage, so Build has to run before Initialize or SubscribeToEvents. The stage, with shade,
 * portraits and extra image, fades as one through its CanvasGroup; the message boxes lie outside
 * it and move by themselves.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

partial class DialogPopup
{
    const float ShadeHeight = 900;

    /// <summary>The first box is for talk, the second for announcements.</summary>
    public UIObject Build() => new UIObject(nameof(DialogPopup), Anchors.Fill)
    {
        this,
        GuidanceLayers.Dialogs.CreateCanvas(),
        new UIObject(BackgroundButtonName, Anchors.Fill) { new Canvas(), new Veil { Color = default }, new Button() }
            .As(out backgroundButton),
        new UIObject("Stage", Anchors.Fill)
        {
            new CanvasGroup { BlocksPointer = false },
            new UIObject("Shade", Anchors.FillBottom, new(0, ShadeHeight)) { new Canvas(), new Painted(DialogLook.PaintShade) },
            characters.Build().InDialogColumn(0, FinalY + DialogLook.BoxHeight),
            extraImage.Build(),
        }.As(out stage),
        messageBoxes[0].Build(DialogLook.Talk),
        messageBoxes[1].Build(DialogLook.Announcement),
    }.Hidden();
}
