/*
 * Lays out the status card: the zone's face, name, gains and progress on top, and below them the
 * rows that tell what to do next. The other half of the class decides which of those rows are
 * visible.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class TierStatusWidget
{
    const float FaceSize = 190;

    /// <summary>
    /// Must run before SetData, which writes to the labels and nested widgets made here.
    /// </summary>
    public UIObject Build() => new Inset(20)
    {
        this,
        new Row(24)
        {
            iconWidget.Build(FaceSize),
            new Column(12)
            {
                Text.Head().As(out titleLabel),
                infoWidget.Build(),
                new Row(16, align: StackAlign.End)
                {
                    new Badge(color: Palette.Plum).As(out currentLevelTierLabel),
                    progress.Build().Grow(),
                    new Badge(color: Palette.Gold).As(out nextLevelTierLabel).Keep(out nextLevelBadge),
                },
            }.Grow(),
        },
        Text.Small(alignment: TextAlignment.Center).As(out goalLabel).Keep(out currentLevelElements),
        new Reason().As(out noBuilderLabel).Keep(out noBuilderReason),
        new OfferButton("NextLevelButton").As(out nextLevelButton).Keep(out nextLevelElements),
        new Row(16, justify: StackAlign.Center) { new Icon("trophy", 64), Text.Strong("UI_TIER_COMPLETE") }.Keep(out maxGroup),
    };
}
