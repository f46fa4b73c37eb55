/*
 * Shows one marketing campaign and switches its parts according to whether it is locked, ready to
 * start, running or finished. SetData binds campaign, office and listener and ends in Refresh,
 * which sets the whole card. Ticks repeat only RefreshWhatChanges, for the values that move with
 * time, so a change of state reaches the panels through Refresh. The buttons only call the
 * listener; the campaign is not altered here.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>One campaign of a film, with the one button that fits its state: research it, launch it, or finish it at once.</summary>
public sealed partial class MarketingCampaignWidget : ComposedWidget
{
    Label titleLabel = null!;
    Label durationLabel = null!;
    Label hypeLabel = null!;
    Label remainingTimeLabel = null!;
    Label lockedLabel = null!;
    Image campaignIcon = null!;
    Slider remainingTimeProgressFill = null!;
    UIObject lockedImage = null!;
    UIObject campaignDataPanel = null!;
    UIObject progressPanel = null!;
    UIObject donePanel = null!;
    ButtonBase researchButton = null!;
    BuyButton launchButton = null!;
    BuyButton completeButton = null!;
    CampaignController campaign = null!;
    KinetraZoneController office = null!;
    ZoneMarketingSubsection.IZoneMarketingSubsectionListener listener = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(launchButton, LaunchCampaign), (completeButton, CompleteCampaign), (researchButton, OnResearchButtonClicked)];

    [Inject]
    UIMarketingAdapter Adapter { get; set; } = null!;

    [Inject]
    IInvestigationsService Laboratory { get; set; } = null!;

    /// <param name="shown">The campaign.</param>
    /// <param name="marketingZone">Launches nothing while the builders are in.</param>
    /// <param name="sectionListener">Hears the buttons.</param>
    public void SetData(
        CampaignController shown, KinetraZoneController marketingZone,
        ZoneMarketingSubsection.IZoneMarketingSubsectionListener sectionListener)
    {
        (campaign, office, listener) = (shown, marketingZone, sectionListener);
        // The ID in the names tells apart the buttons of several campaigns that are shown
        // together.
        launchButton.Object.Name = "Launch_" + campaign.ID;
        completeButton.Object.Name = "Complete_" + campaign.ID;
        researchButton.Object.Name = "Research_" + campaign.ID;
        titleLabel.Text = Adapter.GetTitleForCampaign(campaign);
        campaignIcon.Sprite = Adapter.GetIconForCampaign(campaign);
        Refresh();
    }

    public void Refresh()
    {
        // Lock, explanation and research button belong to the locked state alone and are switched
        // as one.
        lockedImage.IsActive = lockedLabel.Object.IsActive = researchButton.Object.IsActive = campaign.IsLocked;
        // Null takes the grey off again once the campaign is no longer locked.
        campaignIcon.Material = campaign.IsLocked ? Materials.Grey : null;
        // Hype and duration are shown before the start and after the end; in between, the progress
        // panel takes their place.
        campaignDataPanel.IsActive = campaign.CanStart || campaign.IsFinished;
        launchButton.Object.IsActive = campaign.CanStart;
        progressPanel.IsActive = completeButton.Object.IsActive = campaign.InProgress;
        donePanel.IsActive = campaign.IsFinished;

        // Research needs a laboratory of at least level 1; at level 0 the button stays visible but
        // disabled.
        researchButton.Interactable = Laboratory.InvestigationBuildingLevel > 0;
        // Reads the value that was set just above, so the order matters: the text asks for a
        // laboratory exactly when the button is disabled.
        lockedLabel.Text = Engine.Texts.Get(researchButton.Interactable ? "UI_CAMPAIGN_LOCKED" : "UI_CAMPAIGN_NEEDS_LAB");
        hypeLabel.Text = campaign.TotalHype.ToDotSeparated("N0");
        durationLabel.Text = campaign.TotalTime.ToShortReadableTime();
        launchButton.SetValue(Adapter.GetMoneyCostForCampaign(campaign));
        // Called here as well, so that price, time and bar are right without waiting for the next
        // tick.
        RefreshWhatChanges();
    }

    protected override void TickInternal(float deltaTime) => RefreshWhatChanges();

    void RefreshWhatChanges()
    {
        // Stands before the early return because it concerns campaigns that are not running yet:
        // building work in the office may begin or end while the card is open.
        launchButton.SetInteractable(!office.IsBuilding);
        // The price for finishing, the time left and the bar are shown only while the campaign
        // runs.
        if (!campaign.InProgress)
            return;
        completeButton.SetValue(Adapter.GetFinishCampaignGemsCost(campaign));
        completeButton.Refresh();
        remainingTimeLabel.Text = campaign.RemainingTime.ToShortReadableTime();
        // The bar shows the time left and so runs down: 30 of 120 gives 0.25. Math.Max keeps the
        // divisor at 1 or more, so a total of zero does not divide by zero.
        remainingTimeProgressFill.Value = (float)campaign.RemainingTime / Math.Max(1, campaign.TotalTime);
    }

    void LaunchCampaign() => listener.OnCampaignLaunchButtonClicked(campaign);

    void CompleteCampaign() => listener.OnCampaignCompleteButtonClicked(campaign);

    void OnResearchButtonClicked() => listener.OnResearchButtonCliked(campaign);
}
