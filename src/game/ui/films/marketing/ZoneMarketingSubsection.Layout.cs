/*
 * Stacks two notices above a panel with the current film and its campaign cards; Show and Refresh
 * in the class's other half switch them on and off.
 */
namespace Orvanta.Kinetra.UI;

partial class ZoneMarketingSubsection
{
    public UIObject Build() => new Column
    {
        this,
        new Reason("UI_MARKETING_NO_FILM").Keep(out noFilmNotice),
        new Reason("UI_MARKETING_BUILDING").Keep(out buildingNotice),
        new Column(padding: new Padding(0, 12, 0, 0))
        {
            currentMovie.Build(),
            new TileGrid(MarketingCampaignWidget.Width, gap: 12) { cards },
        }.Keep(out filmPanel),
    };
}
