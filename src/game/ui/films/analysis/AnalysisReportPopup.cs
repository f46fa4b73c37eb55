/*
 * Shows the clues found in one film, along with its poster and title. The controller fills the
 * popup before showing it, so the previous film's report doesn't appear first.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmAnalysis;

namespace Orvanta.Kinetra.UI;

/// <summary>Everything that the analysis of a film has found out.</summary>
public sealed partial class AnalysisReportPopup : KinetraMenu
{
    PooledRows<AnalyzedCluePopupWidget> clueWidgets = null!;
    PosterImage posterImage = null!;
    Label titleLabel = null!;

    public override bool ShowHeader => true;

    public void SetData(FilmAnalysisController filmAnalysis)
    {
        var film = filmAnalysis.Model;
        titleLabel.Text = film.name;
        posterImage.Poster = film.CreatePoster();
        // All clues are listed here, including those too weak for the film's card. Each SetData
        // draws its sentence at random, so a clue may be worded differently when the report is
        // reopened.
        clueWidgets.Show(film.discoveredClues, (widget, clue) => widget.SetData(clue));
    }
}

/// <summary>Opens the report on a film.</summary>
public sealed class AnalysisReportPopupController : MenuController<AnalysisReportPopup>
{
    public void Show(FilmAnalysisController filmAnalysis)
    {
        menu.SetData(filmAnalysis);
        ShowMenu();
    }
}
