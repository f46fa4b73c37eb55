/*
 * Lays out the zone's menu page and hands the created labels, buttons and groups to the fields
 * that the other half of the class writes to. The groups are kept so that whole rows can be shown
 * or hidden at once.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ZoneParentInfoWidget
{
    const float PictureWidth = 416;
    const float PictureHeight = 250;
    const float ButtonWidth = 540;

    /// <summary>
    /// The sign is built apart from the page, so that it can be placed elsewhere. SetData draws
    /// into it, so this must have run by then, just like Build.
    /// </summary>
    public UIObject BuildSign(float size) => icon.Build(size);

    /// <summary>
    /// The upgrade and finish buttons share one row and one width; RefreshNextLevel shows one of
    /// them at a time.
    /// </summary>
    public UIObject Build() => new Column(20)
    {
        this,
        new Row(28, align: StackAlign.Start)
        {
            picture.Build(PictureHeight).Wide(PictureWidth),
            new Column(14)
            {
                new Row { Text.Head().As(out levelAmountLabel).Grow(), new Icon("staff", 52), Text.Strong().As(out childrenAmountLabel) },
                Text.Small().Wrapping().As(out descriptionLabel),
                tierUpgradeInfoParentWidget.Build(),
            }.Grow(),
        },
        new Row(12) { Icon.Glyph("up", Palette.Green, 32), Text.Small("", Palette.Green).Wrapping().As(out gainsLabel).Share() }
            .Keep(out gainsGroup),
        new Reason().As(out requirimentLabel).Keep(out requirimentPanel),
        new Row(24)
        {
            new Row { new Icon("time", 72), new Column(0) { Text.Small("UI_BUILDING_TIME"), Text.Strong().As(out countdownLabel) } }.Grow(),
            new PriceButton("UpgradeButton", key: "UI_EXPAND").As(out upgradeButton).Wide(ButtonWidth),
            new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out completeButton).Wide(ButtonWidth),
        }.Keep(out upgradeableGroup),
        new Row(justify: StackAlign.Center) { new Icon("trophy", 64), Text.Strong("UI_ZONE_COMPLETE") }.Keep(out unupgradeableGroup),
    };
}
