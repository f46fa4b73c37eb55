namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>A campaign only moves forward through these, so it runs at most once for a film.</summary>
public enum eCampaignState { UNKNOWN, LOCKED, NOT_STARTED, IN_PROGRESS, COMPLETED }

/// <summary>What a film's save keeps of a campaign that has been launched.</summary>
public sealed record FilmCampaignPersistentModel(string id, int filmResourcePoints, eCampaignState state, int startTimestamp);

/// <summary>How one campaign stands for one film.</summary>
public sealed class CampaignModel(CampaignStaticModel staticModel, int filmID)
{
    /// <summary>The server's second of the launch.</summary>
    public int StartTimestamp;

    public CampaignStaticModel StaticModel { get; } = staticModel;

    public int AssignedFilmID { get; private set; } = filmID;

    /// <summary>The focus points with which the film went into production: big films cost more to advertise.</summary>
    public int FilmResourcePoints { get; set; }

    public eCampaignState State { get; set; } = eCampaignState.LOCKED;

    public void UnlockCampaign()
    {
        if (State == eCampaignState.LOCKED)
            State = eCampaignState.NOT_STARTED;
    }

    public FilmCampaignPersistentModel GeneratePersistentData() => new(StaticModel.id, FilmResourcePoints, State, StartTimestamp);

    /// <param name="record">What was saved.</param>
    /// <param name="filmId">Films get new ids at every start of the game.</param>
    public void Load(FilmCampaignPersistentModel record, int filmId)
    {
        AssignedFilmID = filmId;
        FilmResourcePoints = record.filmResourcePoints;
        State = record.state;
        StartTimestamp = record.startTimestamp;
    }
}
