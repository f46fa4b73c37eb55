using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>What tutorials ask about the studio. Buildings go by the ids of their designs; what the studio lacks is null.</summary>
public sealed class StudioProgress(IZonesSystem zones, IFilmsSystem films, IInvestigationsService research, IStatisticsSystem statistics)
{
    public const string FirstSet = "F01_LOCAL01";
    public const string ScriptRoom = "F01_R_SCRIPT";
    public const string Laboratory = "F01_RESEARCH";

    public int ReleasedFilms => statistics.GetInt(KinetraStatisticsService.TotalFilmsCountId);

    public bool IsMakingAFilm => films.FilmsInProduction.Count > 0;

    public IEnumerable<FilmController> FilmsIn(string set) => films.FilmsInProduction.Values.Where(film => film.Local?.ID == set);

    /// <summary>The first film on that set that still has recording time left.</summary>
    public FilmController? FindUnfinishedFilm(string set) => FilmsIn(set).FirstOrDefault(film => film.RemainingRecordingTime > 0);

    public KinetraZoneController? FindZone(string id) => zones.FindFirst<KinetraZoneController>(zone => zone.ID == id);

    /// <summary>Among those of the workplace's present tier.</summary>
    public UpgradeController? FindUpgrade(string zoneId, string upgradeId) =>
        FindZone(zoneId)?.Upgrades.Upgrades.FirstOrDefault(upgrade => upgrade.ID == upgradeId);

    public bool HasBegunResearch(string id) => research.Find(id)?.Model is { IsLeveling: true } or { Level: > 0 };
}
