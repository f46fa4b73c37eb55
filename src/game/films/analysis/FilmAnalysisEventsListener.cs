/*
 * Carries out what follows when FilmAnalysisController reports a start or a finish. At the start
 * the controller has already taken the money and changed the state, so saving comes first, then
 * the headquarters are marked as used and the menus redrawn. At the finish the rewards are paid
 * before the save, and the headquarters are released after it.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Sets the headquarters to work on an analysis, pays for a finished one, and keeps the save and the menus up to date.</summary>
public sealed class FilmAnalysisEventsListener : IFilmAnalysisEventsListener
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IZoneUsageService ZoneUsage { get; set; } = null!;

    [Inject]
    KinetraStatisticsService Statistics { get; set; } = null!;

    [Inject]
    ICurrencyService Currencies { get; set; } = null!;

    [Inject]
    IBonusService Bonuses { get; set; } = null!;

    [Inject]
    AnalysisMenu AnalysisMenu { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    public void OnFilmAnalysisStarted(FilmAnalysisController controller)
    {
        // Stores the payment and the start time together, since the controller set both before
        // this call.
        SaveService.Save();
        ZoneUsage.UpdateZoneUsage(eKinetraZoneType.HEADQUARTERS, beingUsed: true);
        AnalysisMenu.RefreshAnalyzeButtons();
        MainMenu.RefreshAnalysisSlider();
    }

    public void OnFilmAnalysisFinished(FilmAnalysisController controller)
    {
        // A share of what the film cost: a cost of 1000 and a multiplier of 0.2 return 200.
        var refund = controller.Model.movieCost * Bonuses.GetFilmAnalysisCashMultiplier();
        Statistics.SetFilmAnalysisStatistics();
        Currencies.AddMoney(refund, FilmAnalysisController.Reason, eCurrencyConcept.FILM_ANALYSIS);
        Currencies.AddIdeaPoints(controller.GetAnalysisIdeaPoints(), FilmAnalysisController.Reason, eCurrencyConcept.FILM_ANALYSIS);
        // Must stay below the statistics and both payments, or the save would hold a finished
        // analysis without its rewards.
        SaveService.Save();
        ZoneUsage.UpdateZoneUsage(eKinetraZoneType.HEADQUARTERS, beingUsed: false);
        // The clues are drawn and the state is UNCOVERED by now, so the widget is refreshed from
        // the finished analysis.
        AnalysisMenu.RefreshWidget(controller);
        AnalysisMenu.RefreshAnalyzeButtons();
        MainMenu.RefreshAnalysisSlider();
    }

    public void OnFilmAddedForAnalysis(FilmAnalysisController controller) => MainMenu.RefreshAnalysisSlider();
}
