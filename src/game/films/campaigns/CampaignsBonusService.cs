using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>What research and the marketing office's upgrades do for campaigns.</summary>
public interface ICampaignsBonusService
{
    bool IsCampaignUnlocked(CampaignController campaign);

    /// <summary>Money that is saved.</summary>
    float GetCampaignCostBonus();

    /// <summary>Seconds that are saved.</summary>
    int GetCampaignDurationRawBonus();

    float GetCampaignHypeRawBonus();
}

/// <inheritdoc cref="ICampaignsBonusService"/>
public sealed class CampaignsBonusService(BonusRuntimeModel research, IBonusService bonuses) : ICampaignsBonusService
{
    public bool IsCampaignUnlocked(CampaignController campaign) =>
        campaign.Model.StaticModel.unlockedByDefault || research.UnlockedCampaignIDs.Contains(campaign.ID);

    public float GetCampaignCostBonus() => bonuses.GetMarketingCampaignCostBonus();

    public int GetCampaignDurationRawBonus() => bonuses.GetCampaignDurationRawBonus();

    public float GetCampaignHypeRawBonus() => bonuses.GetCampaignHypeRawBonus();
}
