using Orvanta.Kinetra.Modules.Campaigns;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>All campaigns of one film, launched or not.</summary>
public sealed class FilmCampaignSubController(FilmController film, ICampaignsService campaignsService)
{
    List<CampaignController> campaigns = [];

    public IReadOnlyList<CampaignController> FilmCampaigns => campaigns;

    public void Initialize()
    {
        campaigns = campaignsService.CreateCampaigns(film.ID);
        foreach (var campaign in campaigns)
            campaign.Initialize();
    }

    public void Tick(float deltaTime)
    {
        foreach (var campaign in campaigns)
            campaign.Tick(deltaTime);
    }

    /// <summary>Prices the campaigns by the focus points that the film has now.</summary>
    public void UpdateResourcePoints()
    {
        foreach (var campaign in campaigns)
            campaign.SetResourcePoints(film.Resources.TotalPointsAssigned);
    }

    public List<FilmCampaignPersistentModel> GeneratePersistentData() =>
        [.. campaigns.Where(campaign => campaign.IsLaunched).Select(campaign => campaign.GeneratePersistentData())];

    /// <summary>Only launched campaigns are saved. The others are priced anew, or they would be free after every start.</summary>
    public void Load(List<FilmCampaignPersistentModel> records, int filmId)
    {
        UpdateResourcePoints();
        foreach (var record in records)
            campaigns.Find(campaign => campaign.ID == record.id)?.Load(record, filmId);
    }
}
