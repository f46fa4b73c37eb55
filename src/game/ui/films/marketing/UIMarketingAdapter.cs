/*
 * Turns a campaign into what menus display or charge. Titles and icons are looked up by names
 * built from the campaign's ID and icon suffix, so those must match the texts and assets. The
 * research lookup compares each investigation's bonus ID with the campaign's ID.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Campaigns as menus show them: names, pictures, prices, and the research behind a locked one.</summary>
public sealed class UIMarketingAdapter(
    IAssetProvider assets, IInvestigationSystem research, TimeToPremiumCurrencyService timePrices, Localization texts)
{
    const string ICON_PREFFIX = "icon_i_unlock_campaign_";

    public string GetTitleForCampaign(CampaignController campaign) => texts.Get($"UI_CAMPAIGN_{campaign.ID}_NAME");

    public Sprite? GetIconForCampaign(CampaignController campaign) =>
        assets.ProvideResourceByName<Sprite>(ICON_PREFFIX + campaign.Model.StaticModel.iconNameSuffix);

    public int GetMoneyCostForCampaign(CampaignController campaign) => (int)campaign.TotalCost;

    /// <summary>
    /// The price follows the time still left, so it is asked for anew when the player pays.
    /// </summary>
    public int GetFinishCampaignGemsCost(CampaignController campaign) => timePrices.GetFinishTimeHardCurrencyPrice(campaign.RemainingTime);

    /// <summary>Null for a campaign that no research opens.</summary>
    public KinetraInvestigationController? GetRequiredInvestigation(CampaignController campaign) =>
        research.FindFirst(investigation => investigation.Bonus?.Model.ExternalId == campaign.ID) as KinetraInvestigationController;
}
