/*
 * Builds the popup's tree and fills the label and image fields through out arguments; they are
 * null until then, so Refresh can't run before it.
 */
namespace Orvanta.Kinetra.UI;

partial class VideoBoosterPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar(icon: "gift", note: "UI_VIDEO_ADS_NOTE").As(out titleLabel).As(out closeButton))
        {
            new Spotlight
            {
                // The small resource image is a child of the illustration, so it moves with it.
                new Icon(size: 340) { new Icon(size: 160).As(out resourcesImage).On(Anchors.BottomRight, -30, 60) }
                    .As(out illustrationImage),
                amountWidget.Build(),
            },
            new Advice("ADA").As(out descriptionLabel),
            new Reason("UI_VIDEO_ADS_GONE").Keep(out offerGoneReason),
            videoButton.Build("WatchButton", "UI_VIDEO_ADS_WATCH"),
        },
    };
}
