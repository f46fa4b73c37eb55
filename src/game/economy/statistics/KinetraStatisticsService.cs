/*
 * Translates what happens to zones, upgrades, films, researches and campaigns into ids and numbers
 * for the statistics system. Records go through ReplaceIfHigher, tallies through AddInt, and plain
 * values through SetInt. Many ids are put together from the ids of zones, upgrades or films, so a
 * changed word or letter case starts a different statistic. The service remembers nothing between
 * calls: a tally grows with each call, so its method must be called once per event.
 */
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Statistics;

/// <summary>Turns what happens in the studio into the statistics by which quests and requirements measure the player.</summary>
public sealed class KinetraStatisticsService(IStatisticsSystem statistics, IZonesSystem zones, IContactListService contacts)
{
    public const string TotalFilmsCountId = "TOTAL_GENERAL_FILMS_COUNT";
    public const string CampaignsCountId = "MARKETING_CAMPAINGS_AMOUNT";

    public void SetZoneStatistics(ZoneController zone)
    {
        SetLevelUpZoneStatistics(zone);
        SetLevelUpZoneTypeStatistics(zone);
    }

    public void SetLevelUpZoneStatistics(ZoneController zone) => statistics.ReplaceIfHigher(IdOf(zone) + "_LVL", zone.model.level);

    /// <summary>Counts the zones of the same kind that have come as far as this one.</summary>
    public void SetLevelUpZoneTypeStatistics(ZoneController zone)
    {
        var (type, level) = (zone.model.template.zoneType, zone.model.level);
        // Zones at a higher level count too: with levels 1, 3, 3 and 5, a zone at level 3 writes
        // 3. Only the count for this very level is written, those for other levels stay as they
        // were.
        var count = zones.Find(other => other.model.template.zoneType == type && other.model.level >= level).Count;
        statistics.SetInt($"{type.ToUpperInvariant()}_LVL_{level}_COUNT", count);
    }

    public void SetZoneUpgradeStatistics(ZoneController zone, UpgradeController upgrade)
    {
        SetLevelUpUpgradeStatistics(zone, upgrade);
        SetUpgradesZoneCount(zone);
    }

    /// <summary>
    /// A zone "stage" with an upgrade "light" writes to STAGE_UPGRADE_LIGHT_LVL.
    /// </summary>
    public void SetLevelUpUpgradeStatistics(ZoneController zone, UpgradeController upgrade) =>
        statistics.ReplaceIfHigher($"{IdOf(zone)}_UPGRADE_{upgrade.ID.ToUpperInvariant()}_LVL", upgrade.Level);

    public void SetUpgradesZoneCount(ZoneController zone)
    {
        // Zones that aren't studio zones have no upgrades to add up and are passed over. Levels
        // are summed, not upgrades: levels 2, 0 and 3 give 5.
        if (zone is IStudioZone studioZone)
            statistics.ReplaceIfHigher(IdOf(zone) + "_UPGRADE_TOTAL_LVL", studioZone.Upgrades.Upgrades.Sum(upgrade => upgrade.Level));
    }

    /// <summary>
    /// Mixes tallies with records, so a second call for the same film would count it twice but
    /// leave the records alone.
    /// </summary>
    public void SetFilmReleaseStatistics(FilmController film, int criticsScore)
    {
        CountOne(TotalFilmsCountId);
        CountOne($"TOTAL_{film.Genre}_FILMS_COUNT");
        CountOne($"TOTAL_{film.MainThematic}_FILMS_COUNT");
        statistics.ReplaceIfHigher("FILM_RELEASE_NOTE_AMOUNT", criticsScore);

        var knownPeople = film.Crew.Count(worker => contacts.Find(worker.MovieWorkerModel.persistentModelID) is not null);
        // A film counts for each number up to its own: three known people raise the tallies for 1,
        // 2 and 3, so each tally means "at least so many". With nobody known the loop doesn't run.
        for (var amount = 1; amount <= knownPeople; amount++)
            CountOne($"FILM_CONTACT_LIST_{amount}_CHARACTERS_AMOUNT");
        // Also "at least so many", but only for 2 and 3: five actors raise both, two raise the
        // first, and a single one raises neither.
        for (var amount = 2; amount <= Math.Min(3, film.Actors.Count()); amount++)
            CountOne($"FILM_{amount}_ACTORS_COUNT");

        // Counts the entries in Invested, not how much went into them.
        statistics.ReplaceIfHigher("FILM_DEPARTAMENT_AMOUNT", film.Resources.Invested.Count());
        statistics.ReplaceIfHigher("FILM_HYPE_GENERATED_AMOUNT", film.TotalHype);
    }

    public void SetFilmEarningsStatistics(FilmEarningsData earnings)
    {
        // The two kinds of earnings are separate records, so their highest values may come from
        // different films.
        SetFilmEarningsInstantStatistics(earnings.instantEarnings);
        SetFilmEarningsLongTermStatistics(earnings.longTermEarnings);
    }

    public void SetFilmEarningsInstantStatistics(int earnings) => statistics.ReplaceIfHigher("FILM_EARNINGS_INSTANT_AMOUNT", earnings);

    public void SetFilmEarningsLongTermStatistics(int earnings) => statistics.ReplaceIfHigher("FILM_EARNINGS_LONG_TERM_AMOUNT", earnings);

    /// <summary>
    /// Adds the whole amount produced, not one per call, under an id of its own for each resource.
    /// </summary>
    public void SetFilmResourceCreatedStatistics(FilmResourceStaticModel resource, int amountProduced) =>
        statistics.AddInt($"FILM_RESOURCES_{resource.id}_AMOUNT", amountProduced);

    public void SetFilmAnalysisStatistics() => CountOne("FILM_ANALYZE_AMOUNT");

    public void SetInvestigationStatistics(InvestigationStaticModel investigation)
    {
        CountOne("TOTAL_INVESTIGATIONS_RESEARCHED_AMOUNT");
        // A mark for this one research beside the tally of all: writing it again leaves it at 1,
        // whereas the tally would rise.
        statistics.SetInt(investigation.Id + "_INVESTIGATION_RESEARCHED", 1);
    }

    /// <param name="hype">However much came of it, a campaign counts as one.</param>
    public void SetMarketingCampaignStatistics(int hype) => CountOne(CampaignsCountId);

    void CountOne(string id) => statistics.AddInt(id, 1);

    /// <summary>
    /// Upper case by the invariant culture, so that the same zone has the same id in every device
    /// language; Turkish rules, for one, would turn "i" into a dotted capital.
    /// </summary>
    static string IdOf(ZoneController zone) => zone.model.template.id.ToUpperInvariant();
}
