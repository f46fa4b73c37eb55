/*
 * Carries a release into the other systems. FilmReleaseService calls OnFilmReleased while the film
 * is still in production, and OnReleaseCompleted once it has been removed. The first books
 * earnings, payments, analysis and statistics; the second refreshes the recording widget and
 * saves.
 */
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>What a premiere means for the rest of the studio: the takings, the records, and what may be built now.</summary>
public sealed class FilmReleaseEventsListener : IFilmReleaseEventsListener
{
    [Inject]
    IFilmEarningsSystem Earnings { get; set; } = null!;

    [Inject]
    ReleasePayments Payments { get; set; } = null!;

    [Inject]
    IVideoBoosterSystem Boosters { get; set; } = null!;

    [Inject]
    IFilmAnalysisSystem Analysis { get; set; } = null!;

    [Inject]
    KinetraStatisticsService Statistics { get; set; } = null!;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    public void OnFilmReleased(FilmEarningsData filmEarningsData)
    {
        var (data, film) = (filmEarningsData, filmEarningsData.film);
        // Read before the earnings are processed, so payment and analysis get the same figure
        // whatever that call does to the data.
        float movieIncome = data.instantEarnings;
        Earnings.ProcessFilmEarnings(data);
        Payments.Pay(movieIncome, data.ideaPointsEarnings);
        DismissObsoleteBoosters(film.ID);
        Analysis.AddFilm(film, data.criticsNotation, data.filmQuality, movieIncome, data.ticketsSold);
        Statistics.SetFilmReleaseStatistics(film, data.criticsNotation);
        Statistics.SetFilmEarningsStatistics(data);
        // Comes last, when the reputation from ReleaseFilm and the payment above have been added.
        RefreshBuildableZonesViews();
    }

    /// <summary>Not earlier: a save with both the film and its takings would let the player release it twice.</summary>
    public void OnReleaseCompleted()
    {
        MainMenu.RefreshRecordingWidget();
        SaveService.Save();
    }

    void DismissObsoleteBoosters(int filmId)
    {
        // A booster that isn't tied to a film turns into null in the cast, and null equals no id,
        // so it stays.
        var obsolete = Boosters.VideoBoosterControllers.Where(booster => (booster as IFilmVideoBoosterController)?.FilmID == filmId);
        // The query is lazy; the copy lets Dismiss change the collection of boosters without
        // breaking the loop.
        foreach (var booster in obsolete.ToList())
            booster.Dismiss();
    }

    void RefreshBuildableZonesViews()
    {
        foreach (var zone in Zones.Find<KinetraZoneController>(zone => zone.IsBuildable))
            zone.ShowViewCurrentLevel();
    }
}
