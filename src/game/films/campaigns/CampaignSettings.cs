namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>What designers have set for all campaigns.</summary>
public sealed class CampaignSettings
{
    /// <summary>What each focus point of the film counts in the price.</summary>
    public float resourcePointsFactor;

    /// <summary>The least and the most that a campaign brings, as shares of its hype.</summary>
    public float hypeMinFactor, hypeMaxFactor;
}
