using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film in production as it is saved. Its length is kept in the preferences.</summary>
public sealed class FilmPersistentModel
{
    /// <summary>In the place of the resources' cost: it is worked out again at loading.</summary>
    public const float UnknownCost = -1;

    public string name = "";
    public int hype;

    /// <summary>Part of the format; always 0.</summary>
    public int totalPointsAssigned;

    public eFilmState state;
    public eGenreStat genre;
    public eThematicType mainThematic;
    public eThematicType subThematic;

    /// <summary>The id of the film set.</summary>
    public string local = "";

    /// <summary>By persistent id, as the actors are.</summary>
    public int director;

    public List<int> actors = [];
    public List<FilmResourcePersistentModel> filmResources = [];
    public float filmResourceProductionCost;
    public float filmTotalProductionCost;
    public List<FilmCampaignPersistentModel> filmCampaigns = [];
    public int productionStartedTimestamp;

    public FilmPersistentModel() { }

    public FilmPersistentModel(FilmController film)
    {
        name = film.Name;
        hype = film.model.hype;
        state = film.model.state;
        genre = film.Genre;
        mainThematic = film.MainThematic;
        subThematic = film.SubThematic;
        local = film.Local!.model.id;
        director = film.Director!.MovieWorkerModel.persistentModelID;
        actors = [.. film.Actors.Select(actor => actor.MovieWorkerModel.persistentModelID)];
        filmResources = [.. film.Resources.Invested.Select(resource => resource.GeneratePersistentData())];
        filmResourceProductionCost = film.Resources.ProductionCost;
        filmTotalProductionCost = film.model.filmTotalProductionCost;
        filmCampaigns = film.Campaigns.GeneratePersistentData();
        productionStartedTimestamp = film.model.productionStartedTimestamp;
    }
}
