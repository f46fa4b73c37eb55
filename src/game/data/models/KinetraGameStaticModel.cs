/*
 * Keeps the studio's design records in one dictionary per kind, on top of a base model that is
 * given the studio's own in-app, in-game, configuration and quest types. The dictionaries start
 * empty and nothing in this class fills them, so other code has to put the records in before a
 * look-up can find any. Some kinds have a look-up method that answers null for an unknown id; the
 * rest are read straight from their dictionary.
 */
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>All that designers have written about the film studio, each thing under its id.</summary>
public sealed class KinetraGameStaticModel(
    IPreferences preferences, IAnalyticsProvider analytics, IJsonSystem json, EngineLog log)
    : GameStaticModel<KinetraInAppStaticModel, KinetraInGameStaticModel, KinetraConfigurationStaticModel, KinetraQuestStaticModel>(
        preferences, analytics, json, log)
{
    /// <summary>
    /// Starts as an empty dictionary, like those below, so a look-up made before the data has
    /// arrived finds nothing instead of failing.
    /// </summary>
    public Dictionary<string, KinetraPeopleStaticModel> people = [];
    public Dictionary<string, KinetraCityStaticModel> cities = [];
    public Dictionary<string, ThematicStaticModel> thematics = [];
    public Dictionary<string, KinetraZoneStaticModel> zones = [];
    /// <summary>
    /// Has no look-up method here. Its indexer throws on an unknown id, so an id that may be
    /// missing needs TryGetValue.
    /// </summary>
    public Dictionary<string, FilmResourceStaticModel> filmResources = [];
    public Dictionary<string, DraftStaticModel> drafts = [];
    public Dictionary<string, KinetraInvestigationStaticModel> investigations = [];
    public Dictionary<string, KinetraBonusStaticModel> bonuses = [];
    public Dictionary<string, UpgradeTierStaticModel> improvementTiers = [];
    public Dictionary<string, UpgradeStaticModel> upgrades = [];
    public Dictionary<string, GenreStaticModel> genres = [];
    public Dictionary<string, KinetraVideoBoosterStaticModel> boosters = [];
    public Dictionary<string, CampaignStaticModel> campaigns = [];
    public Dictionary<string, ActorAnimationsStaticModel> actorAnimations = [];
    public Dictionary<string, KinetraManagerStaticModel> managers = [];
    public Dictionary<string, SpecialEventStaticModel> specialEvents = [];
    public Dictionary<string, SpecialEventOptionStaticModel> specialEventOptions = [];
    public Dictionary<string, SpecialEventRewardStaticModel> specialEventRewards = [];
    public Dictionary<string, FilmLengthStaticModel> filmLengths = [];
    public Dictionary<string, VideoProfitsStaticModel> videoProfits = [];

    /// <summary>
    /// An unknown id gives null and leaves no trace in the log, but a null id throws. The other
    /// one-line look-ups behave alike.
    /// </summary>
    public KinetraPeopleStaticModel? GetPeople(string peopleId) => people.GetValueOrDefault(peopleId);

    public KinetraCityStaticModel? GetCity(string cityId) => cities.GetValueOrDefault(cityId);

    public ThematicStaticModel? GetThematics(string thematicsId) => thematics.GetValueOrDefault(thematicsId);

    public KinetraZoneStaticModel? GetZone(string zoneId) => zones.GetValueOrDefault(zoneId);

    public KinetraBonusStaticModel? GetBonus(string bonusId) => bonuses.GetValueOrDefault(bonusId);

    public KinetraVideoBoosterStaticModel? GetVideoBooster(string id) => boosters.GetValueOrDefault(id);

    public KinetraManagerStaticModel? FindManager(string managerId)
    {
        // On a miss TryGetValue sets the manager to null, so the caller gets the warning in the
        // log and null as the answer, and still has to check for it.
        if (!managers.TryGetValue(managerId, out var manager))
            Debug.LogWarning("Manager with id " + managerId + " not found");
        return manager;
    }
}
