using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>Gives each film campaigns of its own.</summary>
public interface ICampaignsService
{
    IEnumerable<string> AvailableCampaignIDs { get; }

    /// <summary>One of each kind, all locked until they are initialized.</summary>
    List<CampaignController> CreateCampaigns(int filmID);
}

/// <inheritdoc cref="ICampaignsService"/>
public sealed class CampaignsService(ICampaignsStaticModelsService staticModels, Func<CampaignModel, CampaignController> createCampaign)
    : ICampaignsService
{
    public IEnumerable<string> AvailableCampaignIDs => staticModels.Campaigns.Keys;

    public List<CampaignController> CreateCampaigns(int filmID) =>
        [.. AvailableCampaignIDs.Select(id => createCampaign(new CampaignModel(staticModels.Campaigns[id], filmID)))];
}

public interface ICampaignsStaticModelsService
{
    IReadOnlyDictionary<string, CampaignStaticModel> Campaigns { get; }
}

/// <summary>Finds the campaigns in the design data.</summary>
public sealed class CampaignsStaticModelsService(KinetraGameStaticModel design) : ICampaignsStaticModelsService
{
    public IReadOnlyDictionary<string, CampaignStaticModel> Campaigns => design.campaigns;
}
