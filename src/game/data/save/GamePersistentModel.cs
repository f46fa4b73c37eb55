using Orvanta.Currency;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.ContactList;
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
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>All that a player has reached with their studio: one block for each feature.</summary>
public sealed class GamePersistentModel : GamePersistentModelBase
{
    public const int GAME_INIT_TIME = 1200;

    /// <summary>0 is no save of today's kind: a new one, or one that an old game wrote.</summary>
    public int version;

    /// <summary>The server's account that the studio is played with, as <see cref="SavedAccount"/> signs it.</summary>
    public string account = "";

    /// <summary>Time of day in the city: hours times 100, plus minutes.</summary>
    public int gameTime = GAME_INIT_TIME;

    /// <summary>The city that opens at the start.</summary>
    public int currentCityLevel = 1;

    /// <summary>Server time up to which the studio has been played or simulated; with 0, the time of the save counts.</summary>
    public int playedUntil;

    /// <summary>Server time at which the last trouble on set was over; 0 if there was none.</summary>
    public int lastSpecialEventEnd;

    public WelcomeReward? welcomeReward;
    public Dictionary<int, KinetraCityPersistentModel> cities = [];
    public Dictionary<string, CurrencySaveModel> currencies = [];
    public List<FilmPersistentModel> films = [];
    public StatisticsSaveModel statistics = new();
    public ReputationPersistentModel reputation = new();
    public ThematicSystemPersistentModel thematic = new();
    public DraftSystemPersistentModel draft = new();
    public RelationsSystemPersistentModel relations = new();
    public InvestigationSystemSaveModel investigations = new();
    public ContactListPersistentModel contactList = new();
    public TrendServicePersistentModel trends = new();
    public GenreSystemPersistentModel genres = new();
    public FilmEarningPersistentModel filmEarnings = new();
    public FilmAnalysisSystemPersistentModel filmAnalysis = new();
    public ManagerServicePersistentModel managers = new();
    public KinetraQuestSystemPersistentModel quests = new();
    public TutorialsPersistentData tutorial = new();
    public VideoProfitsPersistentModel videoProfits = new();
    public TransactionsPersistentModel transactions = new();
}
