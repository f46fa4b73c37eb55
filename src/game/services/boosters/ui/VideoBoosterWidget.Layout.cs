/*
 * Builds the tab and fills the widget's fields; the button starts hidden with an alpha of 0, which
 * matches boosterIsAvailable being false at first.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class VideoBoosterWidget
{
    /// <summary>
    /// Also the distance that the tab slides, as TabOutPosition is set from it.
    /// </summary>
    const float TabWidth = 300;
    const float TabHeight = 132;

    public UIObject Build() => new UIObject("VideoBoosterWidget")
    {
        this,
        new CardButton("BoosterButton")
        {
            new Icon(size: 104)
            {
                new Icon(size: 60).As(out resourcesImage).On(Anchors.BottomRight, -14, 14),
            }.As(out boosterImage),
            new Column(4, align: StackAlign.Center)
            {
                Text.Strong("UI_VIDEO_ADS_TAB"),
                new Chip(Palette.Coral) { Icon.Glyph("video", Palette.White, 40) },
            }.Grow(),
        }.As(out boosterButton).With(new Canvas(), canvasGroup = new CanvasGroup { Alpha = 0 }).Filling().Hidden(),
    }.Wide(TabWidth).High(TabHeight);
}
