/*
 * Builds the tree of the build menu, a drawer that slides in from the bottom. On the way it fills
 * the fields that the rest of the class writes to, so Build has to run before SetData or Refresh.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class BuildMenu
{
    const float PictureHeight = 400;

    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop(strength: 0).As(out backgroundCloseButton),
        new Drawer(new TitleBar(icon: "builder").As(out closeButton).Titled(out titleWidget), 24)
        {
            picture.Build(PictureHeight),
            Text.Body().As(out descriptionLabel),
            new Reason().As(out noBuildersLabel).Keep(out noBuildersReason),
            new Row(24)
            {
                new Row
                {
                    // Icon, count and alert share one row, kept as buildersPanel, so that hiding
                    // it during a build takes all three away.
                    new Icon("icon_builder", 72).As(out hammerImage),
                    new Column(0) { Text.Small("UI_FREE_BUILDERS"), Text.Strong().As(out buildersAmountLabel) },
                    Icon.Glyph("alert", Palette.Coral, 48).Keep(out alertImage),
                }.Keep(out buildersPanel),
                new Row { new Icon("time", 72), new Column(0) { Text.Small("UI_BUILDING_TIME"), Text.Strong().As(out countdownLabel) } },
                new PriceButton("BuildButton", key: "UI_BUILD").As(out buildButton).Grow(),
                new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out completeButton).Grow(),
            },
        },
    };
}
