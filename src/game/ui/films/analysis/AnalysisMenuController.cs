/*
 * Carries out the card's three actions on the analysis system and redraws the card concerned. The
 * state is changed before RefreshWidget in each handler, because the card picks its panel from the
 * model's current state. The buttons of other waiting cards catch up by themselves on their next
 * tick.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmAnalysis;

namespace Orvanta.Kinetra.UI;

/// <summary>Starts and finishes analyses, and opens their reports.</summary>
public sealed class AnalysisMenuController(IFilmAnalysisSystem filmAnalysisSystem, AnalysisReportPopupController report)
    : MenuController<AnalysisMenu>, IAnalysisMenuController, IAnalysisMenuEventsListener
{
    public void OnAnalyzeButtonClicked(FilmAnalysisController analysis)
    {
        filmAnalysisSystem.StartFilmAnalysis(analysis);
        menu.RefreshWidget(analysis);
    }

    public void OnCompleteAnalysisButtonClicked(FilmAnalysisController analysis)
    {
        filmAnalysisSystem.FinishFilmAnalysis(analysis);
        menu.RefreshWidget(analysis);
    }

    public void OnResultButtonClicked(FilmAnalysisController analysis)
    {
        // Uncovering comes before the refresh so that the card has already left its result panel
        // behind the report.
        analysis.UncoverAnalysis();
        menu.RefreshWidget(analysis);
        report.Show(analysis);
    }
}
