/*
 * Lays out the popup that offers a finished film for release. Build fills the fields that Refresh
 * writes and the button that Buttons ties to the listener, so it runs before them. The campaign
 * note is kept whole because RefreshCampaigns switches it on and off as time passes.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ReleasePopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_RELEASE_POPUP_TITLE", "reel").As(out closeButton))
        {
            new Row(40)
            {
                new FilmPoster(330).As(out posterImage),
                new Column { Text.Head().Wrapping().As(out titleLabel), Text.Body("UI_RELEASE_POPUP_DESC", Palette.SecondInk) }.Grow(),
            },
            new Hint
            {
                new Row { new Icon("hype", 64), Text.Strong("", Palette.HintInk).Wrapping().As(out campaignLabel).Grow() },
            }.Keep(out campaignNote),
            new ActionButton("ReleaseButton", "UI_RELEASE_TO_CINEMAS", glyph: "next").As(out releaseButton),
        },
    };
}
