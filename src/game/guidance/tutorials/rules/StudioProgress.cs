/*
 * Answers the questions of the tutorial rules by reading the game's systems anew on each call; it
 * stores no results of its own. Members that begin with Has tell what has been done or is ready,
 * those with Can what the player could do now. FindZone and FindUpgrade return null for an unknown
 * id, and the comparisons built on them turn that null into false, so callers need no check of
 * their own.
 */
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>What tutorials ask about the studio. Buildings go by the ids of their designs; what it lacks gives a no.</summary>
public sealed class StudioProgress(
    IZonesSystem zones,
    ZoneLevelUpService levelUps,
    IFilmsSystem films,
    IFilmAnalysisSystem analysis,
    IInvestigationsService research,
    IKinetraQuestSystem quests,
    IStatisticsSystem statistics,
    ICurrencyService currencies)
{
    public const string FirstSet = "F01_LOCAL01";
    public const string ScriptRoom = "F01_R_SCRIPT";
    public const string Laboratory = "F01_RESEARCH";

    public int ReleasedFilms => statistics.GetInt(KinetraStatisticsService.TotalFilmsCountId);

    public bool IsMakingAFilm => films.FilmsInProduction.Count > 0;

    /// <summary>Whether a campaign runs, or ever has.</summary>
    public bool HasAdvertised =>
        statistics.GetInt(KinetraStatisticsService.CampaignsCountId) > 0
        || films.FilmsInProduction.Values.Any(film => film.HasAnyActiveMarketingCampaign);

    /// <summary>
    /// Judges the first film on the set alone: while that one is unfinished, a finished one behind
    /// it gives no yes.
    /// </summary>
    public bool HasFilmToRelease => FilmsIn(FirstSet).FirstOrDefault() is { HasFinishedProduction: true };

    public bool CanAnalyze => analysis.CanStartAnyAnalysis() && !analysis.IsHQBuilding;

    /// <summary>
    /// A film without a set is left out. The query is lazy, so it reads the films again each time
    /// it is enumerated.
    /// </summary>
    public IEnumerable<FilmController> FilmsIn(string set) => films.FilmsInProduction.Values.Where(film => film.Local?.ID == set);

    /// <summary>The first film on that set that still has recording time left.</summary>
    public FilmController? FindUnfinishedFilm(string set) => FilmsIn(set).FirstOrDefault(film => film.RemainingRecordingTime > 0);

    public KinetraZoneController? FindZone(string id) => zones.FindFirst<KinetraZoneController>(zone => zone.ID == id);

    /// <summary>
    /// Says nothing of work in progress; a caller that needs the building idle has to check
    /// IsBuilding through FindZone too.
    /// </summary>
    public bool HasBuilt(string zoneId) => FindZone(zoneId) is { IsBuilt: true };

    /// <summary>
    /// A missing zone, or one under construction, ends the test before the level-up rules or the
    /// price are asked.
    /// </summary>
    public bool CanBuild(string zoneId) =>
        FindZone(zoneId) is { IsBuilding: false } zone
        && levelUps.CanStartLevelUp(zone) && currencies.CanAffordMoneyPrice(zone.GetLevelUpCost());

    /// <summary>
    /// Without the zone or the upgrade the level is null, and null &gt; 0 is false, as it is for
    /// level 0.
    /// </summary>
    public bool HasBought(string zoneId, string upgradeId) => FindUpgrade(zoneId, upgradeId)?.Level > 0;

    public bool CanBuy(string zoneId, string upgradeId) => FindUpgrade(zoneId, upgradeId)?.CanLevelUp() == true;

    /// <summary>
    /// Counts from the moment the first level is started: level 0 while levelling is a yes, level 0
    /// at rest a no.
    /// </summary>
    public bool HasBegunResearch(string id) => research.Find(id)?.Model is { IsLeveling: true } or { Level: > 0 };

    public bool CanResearch(string id) =>
        research.Find(id) is { } project && research.CanStartInvestigation(project) == eInvestigationAvailableResult.AVAILABLE;

    public bool CanClaim(string questId)
    {
        // Has to come before the lookup, which reads the refreshed group. This question therefore
        // does more than read.
        quests.RefreshActiveQuestGroup();
        return quests.ActiveQuests.GetValueOrDefault(questId) is { IsCompleted: true };
    }

    /// <summary>Among those of the workplace's present tier.</summary>
    UpgradeController? FindUpgrade(string zoneId, string upgradeId) =>
        FindZone(zoneId)?.Upgrades.Upgrades.FirstOrDefault(upgrade => upgrade.ID == upgradeId);
}
