/*
 * Shows a film as a card that lists its launched campaigns twice: as small icons beside the title
 * and as full rows below. SetData decides which campaigns appear, or shows a hint if there are
 * none. Refresh only updates the rows already there.
 */
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>A film in the <see cref="MarketingPopup"/>, with the campaigns that have been launched for it.</summary>
public sealed class MarketingPopupFilmWidget : Component
{
    readonly PooledRows<MarketingPopupCampaignWidget> campaignWidgets = new(() => new MarketingPopupCampaignWidget().Build());
    readonly PooledRows<MarketingPopupCampaignIconWidget> iconWidgets = new(() => new MarketingPopupCampaignIconWidget().Build(56));

    Label filmTitleLabel = null!;
    UIObject campaignsPanel = null!;
    UIObject noCampaignsPanel = null!;

    public UIObject Build() => new Card
    {
        this,
        new Row { Text.Head().As(out filmTitleLabel).Share(), new Row(8) { iconWidgets } },
        new Column(8) { campaignWidgets }.Keep(out campaignsPanel),
        Text.Small("UI_MARKETING_NO_CAMPAIGNS").Keep(out noCampaignsPanel),
    };

    public void SetData(FilmController film)
    {
        // The list is fixed once so that both panels and both pools work from the same campaigns.
        // One launched later appears only after another SetData.
        var launched = film.Campaigns.FilmCampaigns.Where(campaign => campaign.IsLaunched).ToList();
        filmTitleLabel.Text = film.Name;
        (campaignsPanel.IsActive, noCampaignsPanel.IsActive) = (launched.Count > 0, launched.Count == 0);
        campaignWidgets.Show(launched, (widget, campaign) => widget.SetData(campaign));
        iconWidgets.Show(launched, (widget, campaign) => widget.SetData(campaign));
    }

    public void Refresh()
    {
        // The icons are left out because they show nothing that changes with time.
        foreach (var widget in campaignWidgets.Shown)
            widget.Refresh();
    }
}
