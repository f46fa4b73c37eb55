/*
 * Shows a launched campaign as a row with icon, title and either a countdown or a tick, and
 * defines the icon widget that the film card also uses on its own. Build creates both right-hand
 * panels and Refresh switches between them. SetData ends with Refresh, so a row is complete once
 * bound; later calls come from the popup's tick by way of the film widget.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Campaigns;

namespace Orvanta.Kinetra.UI;

/// <summary>A launched campaign in the <see cref="MarketingPopup"/>: the time that it still runs, or a tick.</summary>
public sealed class MarketingPopupCampaignWidget : Component
{
    readonly MarketingPopupCampaignIconWidget icon = new();

    Label titleLabel = null!;
    Label progressTimeLabel = null!;
    UIObject progressPanel = null!;
    UIObject donePanel = null!;
    CampaignController campaign = null!;

    [Inject]
    UIMarketingAdapter Adapter { get; set; } = null!;

    public UIObject Build() => new Inset(padding: 16)
    {
        this,
        new Row
        {
            icon.Build(80),
            Text.Strong().As(out titleLabel).Grow(),
            new Row(8) { Icon.Glyph("clock", Palette.Teal, 36), Text.Strong().As(out progressTimeLabel) }.Keep(out progressPanel),
            new Row(8) { Icon.Glyph("check", Palette.Green, 36), Text.Strong("UI_CAMPAIGN_DONE", Palette.Green) }.Keep(out donePanel),
        },
    };

    public void SetData(CampaignController shown)
    {
        campaign = shown;
        icon.SetData(campaign);
        titleLabel.Text = Adapter.GetTitleForCampaign(campaign);
        Refresh();
    }

    /// <summary>
    /// Exactly one panel is active, chosen by IsFinished. The time is written in both cases, but
    /// for a finished campaign its panel is hidden.
    /// </summary>
    public void Refresh()
    {
        (donePanel.IsActive, progressPanel.IsActive) = (campaign.IsFinished, !campaign.IsFinished);
        progressTimeLabel.Text = campaign.RemainingTime.ToShortReadableTime();
    }
}

/// <summary>The sign of a campaign.</summary>
public sealed class MarketingPopupCampaignIconWidget : Component
{
    Image campaignIcon = null!;

    [Inject]
    UIMarketingAdapter Adapter { get; set; } = null!;

    /// <summary>
    /// Runs before SetData, which writes to the image created here. Rows ask for size 80, the
    /// heading of a film card for 56.
    /// </summary>
    public UIObject Build(float size) => new Icon(size: size) { this }.As(out campaignIcon);

    public void SetData(CampaignController campaign) => campaignIcon.Sprite = Adapter.GetIconForCampaign(campaign);
}
