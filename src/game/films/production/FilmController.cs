/*
 * Holds the plan of one film and shares the work with four helpers, for resources, campaigns,
 * theme and length. Initialize creates them from the injected factories, so it has to come before
 * anything that touches them. Edits go into the model, and a change of set or length also works
 * out the focus point limit again, which AllowFocusPoints hands to the resources. Load restores a
 * saved film but leaves set, director and actors to the caller, who needs them in place before
 * ResumeProduction.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film that the studio makes: first a plan that the player edits, then a production that only moves forward.</summary>
public sealed partial class FilmController(
    FilmModel model,
    FilmSettings settings,
    IFilmsNameService names,
    IFilmsEventsListener listener,
    IThematicSystem thematics,
    IFilmsBonusService bonuses,
    ITimeService time)
{
    public FilmModel model { get; } = model;

    public FilmResourcesSubController Resources { get; private set; } = null!;

    public FilmCampaignSubController Campaigns { get; private set; } = null!;

    public FilmThematicSubController Thematic { get; private set; } = null!;

    public FilmLengthSubController Length { get; private set; } = null!;

    public int ID => model.id;

    public string Name => model.name;

    public eGenreStat Genre => model.genre;

    public eThematicType MainThematic => model.mainThematic;

    public eThematicType SubThematic => model.subThematic;

    public eFilmLengthType LengthType => Length.Model.Type;

    /// <summary>The film set.</summary>
    public LocalZoneController? Local => model.local;

    public int MaxFocusPointsAllowed { get; private set; }

    /// <summary>
    /// Can drop below 0, since a lower limit cuts each resource on its own and not their sum: 6 and
    /// 4 points under a new limit of 7 both stay, which gives -3.
    /// </summary>
    public int RemainingFocusPoints => MaxFocusPointsAllowed - Resources.GetTotalPointsAssigned();

    public bool CanStartMarketingCampaign => model.state > eFilmState.UNKNOWN;

    public bool HasAnyActiveMarketingCampaign => Campaigns.FilmCampaigns.Any(campaign => campaign.InProgress);

    /// <summary>None until one has been chosen.</summary>
    ThematicController? MainTheme => thematics.Thematics.GetValueOrDefault(MainThematic);

    [Inject]
    Func<FilmController, FilmResourcesSubController> CreateResources { get; set; } = null!;

    [Inject]
    Func<FilmController, FilmCampaignSubController> CreateCampaigns { get; set; } = null!;

    [Inject]
    Func<FilmController, FilmThematicSubController> CreateThematic { get; set; } = null!;

    [Inject]
    Func<FilmController, FilmLengthSubController> CreateLength { get; set; } = null!;

    public void Initialize()
    {
        // Resources has to be assigned before it is initialized, because adding a resource reads
        // RemainingFocusPoints, which asks this property again. The limit comes last: it needs the
        // length from the preferences, and the resources that receive it.
        Resources = CreateResources(this);
        Campaigns = CreateCampaigns(this);
        Thematic = CreateThematic(this);
        Length = CreateLength(this);
        Campaigns.Initialize();
        Resources.Initialize();
        Length.Initialize();
        UpdateMaxFocusPoints();
    }

    public void Dispose()
    {
        SetLocal(null);
        SetDirector(null);
        (model.genre, model.mainThematic, model.subThematic) = (eGenreStat.UNKNOWN, eThematicType.UNKNOWN, eThematicType.UNKNOWN);
        Resources.Dispose();
    }

    public void SetName(string name) => model.name = name;

    public void GenerateRandomName() => SetName(names.GetRandomName(Genre, MainThematic));

    public void SetGenre(eGenreStat genre) => model.genre = genre;

    /// <summary>The theme decides how many roles there are.</summary>
    public void SetMainThematic(eThematicType thematic)
    {
        model.mainThematic = thematic;
        ResizeCast();
    }

    public void SetSubThematic(eThematicType thematic) => model.subThematic = thematic;

    public void SetLocal(LocalZoneController? newLocal)
    {
        model.local = newLocal;
        // The bonus service is handed the whole film, so its answer may depend on the set.
        UpdateMaxFocusPoints();
    }

    /// <summary>Another length gives all focus points back.</summary>
    public void SetLength(eFilmLengthType lengthType)
    {
        if (lengthType == LengthType)
            return;
        Length.SetLength(lengthType);
        UpdateMaxFocusPoints();
        ResetFilmResources();
    }

    /// <summary>
    /// Has no lower bound; TotalHype clamps only the finished sum, so a negative amount also eats
    /// into the bonuses.
    /// </summary>
    public void AddHype(int hype) => model.hype += hype;

    public void InvestPointsInFilmResource(eFilmResourceType type, int pointsInvested) =>
        Resources.InvestPointsInFilmResource(type, pointsInvested);

    public void ResetFilmResources() => Resources.ResetPoints();

    public void SpreadFocusPoints() => Resources.SpreadPoints();

    /// <summary>What the studio could give a film that is long enough.</summary>
    public int GetBaseMaxFocusPoints() => settings.baseResourceFocusPoints + bonuses.GetAdditionalFocusPointsBonus(this);

    /// <summary>
    /// The lower value wins: 10 basic points and a bonus of 5, in a length that takes 12, give 12.
    /// </summary>
    public void UpdateMaxFocusPoints() => AllowFocusPoints(Math.Min(GetBaseMaxFocusPoints(), Length.Model.MaximumFocusPoints));

    /// <summary>Takes over the state as it was saved, without the steps that led there.</summary>
    public void Load(FilmPersistentModel filmData)
    {
        SetName(filmData.name);
        SetGenre(filmData.genre);
        SetMainThematic(filmData.mainThematic);
        SetSubThematic(filmData.subThematic);
        // Has to precede Resources.Load, because AddFilmResource turns away what exceeds the
        // points left. Under a limit of 10, saved resources of 8 and 6 points would lose the
        // second, as only 2 remain.
        MakeRoomFor(filmData.filmResources.Sum(resource => resource.pointsInvested));
        Resources.Load(filmData, ID);
        model.hype = filmData.hype;
        // Through SetState, a film saved in BUILDING_SET would start over with a new cost and
        // start time.
        model.state = filmData.state;
        model.filmTotalProductionCost = filmData.filmTotalProductionCost;
        model.productionStartedTimestamp = filmData.productionStartedTimestamp;
        Campaigns.Load(filmData.filmCampaigns, ID);
    }

    /// <summary>A film keeps the points that it was paid for, although research is loaded later and its length may be forgotten.</summary>
    void MakeRoomFor(int savedPoints)
    {
        Length.StretchToHold(savedPoints);
        UpdateMaxFocusPoints();
        // Only ever raises: 14 saved points against a limit of 10 make it 14. This lasts until
        // UpdateMaxFocusPoints runs again, which SetLocal also causes.
        AllowFocusPoints(Math.Max(MaxFocusPointsAllowed, savedPoints));
    }

    void AllowFocusPoints(int points)
    {
        MaxFocusPointsAllowed = points;
        // Keeps the resources' own limits in step with the film's, and cuts back a resource that
        // holds more points than the new limit.
        Resources.UpdateMaxFocusPointsAllowed(points);
    }
}
