/*
 * Lays out the card of a workplace: face, texts, progress and two buttons. Parts that come and go
 * with the state of the child are kept as groups or labels, which Refresh and its helpers in the
 * other half switch on and off. Build has to run before SetData.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ZoneChildInfoWidget
{
    const float FaceSize = 132;
    /// <summary>
    /// After Refresh at most one of the two buttons is active: hiring needs a child that is not
    /// built, improving one that is.
    /// </summary>
    const float HireWidth = 390, ImproveWidth = 290;

    public UIObject Build() => new Card(padding: 20)
    {
        this,
        new Row(24)
        {
            iconWidget.Build(FaceSize),
            new Column(8)
            {
                new Row(20) { Text.Strong().As(out childNameLabel), Text.Small().As(out levelAmountLabel) },
                Text.Small().Wrapping().As(out offerLabel).Keep(out unavailableGroup),
                new Column(8)
                {
                    tierUpgradeInfoWidget.Build(),
                    new ProgressBar(height: 24).As(out levelProgressSlider),
                    Text.Small().Wrapping().As(out nextLevelLabel),
                }.Keep(out availableGroup),
                new Row(8)
                {
                    Icon.Glyph("clock", Palette.Teal, 36),
                    Text.Small("", Palette.Ink).As(out countdownLabel),
                    Text.Small("UI_LEVELING").Keep(out levelingLabel),
                }.Keep(out countdownGroup),
            }.Grow(),
            new PriceButton("HireButton", key: "UI_HIRE").As(out hireButton).Wide(HireWidth),
            new ActionButton("ImproveButton", kind: ButtonKind.Second).As(out improveButton).As(out improveButtonLabel).Wide(ImproveWidth),
        },
        new Icon("trophy", 52).On(Anchors.TopLeft, 30, -30).Keep(out maxLevelGroup),
    };
}
