/*
 * Builds the studio's save by walking through the features and putting the block that each hands
 * over into a single record. The record comes from the save service, or is a new one if there is
 * none yet, and it is changed in place rather than copied. Pending rewards are credited before
 * anything is gathered, so the blocks read afterwards already contain their effect. The services
 * arrive by property injection and must be set before a save is gathered.
 */
using Orvanta.Cities;
using Orvanta.Kinetra.Game.SpecialEvents;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Game;

/// <summary>Gathers the studio's save from its features, most of which ask for saves themselves.</summary>
public sealed class PersistentModelGeneratorService : IPersistentModelGeneratorService<GamePersistentModel>
{
    /// <summary>
    /// Must stay above 0, since a record with version 0 counts as new or as written by an old game.
    /// </summary>
    const int PERSISTENT_VERSION = 1;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ISavedAccount Account { get; set; } = null!;

    [Inject]
    IStatisticsSystem Statistics { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    IResourcesEffectsService Rewards { get; set; } = null!;

    [Inject]
    IThematicSystemPersistenceService Thematics { get; set; } = null!;

    [Inject]
    IReputationPersistenceService Reputation { get; set; } = null!;

    [Inject]
    IDraftPersistenceService Drafts { get; set; } = null!;

    [Inject]
    IRelationsSystemPersistenceService Relations { get; set; } = null!;

    [Inject]
    IFilmsSystemPersistenceService Films { get; set; } = null!;

    [Inject]
    IContactListPersistenceService ContactList { get; set; } = null!;

    [Inject]
    ITrendPersistenceService Trends { get; set; } = null!;

    [Inject]
    IGenrePersistenceService Genres { get; set; } = null!;

    [Inject]
    IFilmEarningsPersistenceService FilmEarnings { get; set; } = null!;

    [Inject]
    IFilmAnalysisPersistenceService FilmAnalysis { get; set; } = null!;

    [Inject]
    IManagerService Managers { get; set; } = null!;

    [Inject]
    IZonesSystemSaveService Zones { get; set; } = null!;

    [Inject]
    ICitySystem Cities { get; set; } = null!;

    [Inject]
    IInvestigationPersistentService Investigations { get; set; } = null!;

    [Inject]
    IKinetraQuestPersistenceService Quests { get; set; } = null!;

    [Inject]
    ITutorialProgressService Tutorials { get; set; } = null!;

    [Inject]
    IVideoProfitsPersistenceService VideoProfits { get; set; } = null!;

    [Inject]
    SpecialEventsSpawnService SpecialEvents { get; set; } = null!;

    [Inject]
    AwayTimeService AwayTime { get; set; } = null!;

    [Inject]
    ITimeService Time { get; set; } = null!;

    /// <summary>
    /// Takes its values from the field initializers: version 0, timestamp 0, city level 1 and game
    /// time 1200, which is 12:00. It needs none of the injected services.
    /// </summary>
    public GamePersistentModel CreateNewPersistentModel() => new();

    /// <summary>The record that the game plays on is brought up to date, so what no feature owns stays in it.</summary>
    public GamePersistentModel GeneratePersistentModel()
    {
        // Members that are not assigned below, such as gameTime, currentCityLevel, welcomeReward
        // and transactions, keep what the record already holds.
        var model = SaveService.GetLastSerializedModel<GamePersistentModel>() ?? CreateNewPersistentModel();
        model.version = PERSISTENT_VERSION;
        // Signed anew for each save, so the record carries the account in use now, not the one it
        // was loaded with.
        model.account = Account.Sign();
        // Rewards in flight count towards the statistics too.
        Rewards.CreditPendingRewards();
        // Nothing is assigned to the model here, unlike with the blocks below. It has to stay
        // after the crediting, or the statistics would miss those rewards.
        Statistics.Save();
        model.currencies = Currency.GeneratePersistentData();
        model.thematic = Thematics.GeneratePersistentData();
        model.reputation = Reputation.GeneratePersistentData();
        model.draft = Drafts.GeneratePersistentData();
        model.relations = Relations.GeneratePersistentData();
        model.films = Films.GeneratePersistentData();
        model.contactList = ContactList.GeneratePersistentData();
        model.trends = Trends.GeneratePersistentData();
        model.genres = Genres.GeneratePersistentData();
        model.filmEarnings = FilmEarnings.GeneratePersistentData();
        model.filmAnalysis = FilmAnalysis.GeneratePersitentData();
        model.managers = Managers.Save();
        // Only the loaded city can report its zones. With cities 1 and 2 in the record and 2
        // loaded, entry 2 is replaced by a new one and entry 1 stays as last saved; with no city
        // loaded, the whole map stays untouched.
        if (Cities.CurrentLoadedCity is { } city)
            model.cities[city.Model.level] = new KinetraCityPersistentModel { zones = Zones.Save() };
        model.investigations = Investigations.GeneratePersistentData();
        model.quests = Quests.GeneratePersistentData();
        model.tutorial = Tutorials.GeneratePersistentData();
        model.videoProfits = VideoProfits.GeneratePersistentModel();
        model.lastSpecialEventEnd = SpecialEvents.LastEventEnd;
        model.playedUntil = AwayTime.PlayedUntil;
        // It follows no clock that is set back: the server's older copy would pass for the newer one.
        model.timestamp = Math.Max(model.timestamp, Time.RealTime);
        // The timestamp can only grow: a record at 5000 stays at 5000 when the clock says 4900,
        // and moves to 5100 when it says 5100.
        return model;
    }
}
