/*
 * Lays out the box office in two panels: above, the seating plan between the figures that explain
 * it; below, the tickets, the ideas and the takings on their wheels. It fills the labels, slider
 * and effects that ShowInitialValues and AnimateElements write to, so it has to run before them.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ReleaseFilmMenuRevenueSubmenu
{
    /// <summary>
    /// The wheels are stored with the units first but read from the left, so they are reversed and
    /// then cut into threes: places 8 7 6, 5 4 3 and 2 1 0. The cut falls where thousands are
    /// separated, and a number of wheels not divisible by three would spoil that.
    /// </summary>
    public UIObject Build() => new PageRoot(this)
    {
        BuildHeader("ticket", "UI_RELEASE_REVENUE_TITLE"),
        new NightPanel
        {
            new Row(8)
            {
                new NightFigure("reputation", "UI_RELEASE_NOTATION", out criticsNotationLabel),
                new NightFigure("time", "UI_RELEASE_DURATION", out filmDurationLabel),
                new NightFigure("staff", "UI_RELEASE_MARKET", out marketSizeAmountLabel),
            },
            new SeatingPlan { new Sparks("ticket", 220).As(out ticketsSoldSliderFX) }.As(out ticketsSoldSlider).Grow().High(0),
            new Row(8)
            {
                new NightFigure("quality", "UI_TICKETS_FROM_QUALITY", out qualityTicketsBalanceLabel),
                new NightFigure("hype", "UI_TICKETS_FROM_HYPE", out hypeTicketsBalanceLabel),
            },
        }.Grow().High(0),
        new NightPanel
        {
            new Row(8)
            {
                new NightFigure("ticket", "UI_TICKETS_SOLD", out ticketsSoldAmountLabel),
                new NightFigure("coin", "UI_RELEASE_TICKET_PRICE", out ticketPriceAmountLabel),
                new NightFigure("idea_points", "UI_RELEASE_IDEAS", out techPointsAmountLabel),
            },
            new Row(justify: StackAlign.Center)
            {
                Text.Strong("UI_RELEASE_TAKINGS", Palette.Gold).Enlarged(),
                new Badge(color: Palette.Gold).As(out incomeFactorLabel).Keep(out incomeFactorBadge),
            },
            new Row(24, justify: StackAlign.Center)
            {
                new Icon("money").Wide(88, 130).High(88, 130),
                new Sparks("money", 320).Automatic().Keep(out moneyIncomeFX),
            }.Holding(slotWidgets.Reverse().Chunk(3).Select(group => new Row(4).Holding(group.Select(slot => slot.Build())).Share())),
        }.High(330, 410),
    };
}
