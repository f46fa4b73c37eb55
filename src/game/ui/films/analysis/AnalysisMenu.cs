/*
 * Shows a card for each of the latest films and keeps the cards up to date while the menu is open.
 * PreShow binds the pooled cards to the films, and the refresh methods then redraw all cards, one
 * card or just the buttons. Clicks go from a card to the listener, which changes the analysis and
 * calls back RefreshWidget for that film.
 */
using Orvanta.Kinetra.Modules.FilmAnalysis;

namespace Orvanta.Kinetra.UI;

/// <summary>The latest released films, a card each, with what can be learned from them.</summary>
public sealed partial class AnalysisMenu : KinetraMenu
{
    PooledRows<FilmAnalysisWidget> cards = null!;
    UIObject noMoviesPanel = null!;
    ScrollArea scrollContainer = null!;

    public override bool ShowHeader => true;

    [Inject]
    IFilmAnalysisSystem FilmAnalysisSystem { get; set; } = null!;

    [Inject]
    IAnalysisMenuEventsListener Listener { get; set; } = null!;

    public void Refresh()
    {
        foreach (var card in cards.Shown)
            card.Refresh();
    }

    /// <summary>
    /// Does nothing when no shown card holds this analysis, so callers needn't check whether the
    /// film is on the list.
    /// </summary>
    public void RefreshWidget(FilmAnalysisController analysis) =>
        cards.Shown.FirstOrDefault(card => card.FilmAnalysis == analysis)?.Refresh();

    /// <summary>
    /// Lighter than Refresh, for when only the conditions for starting have changed, such as the
    /// money at hand. Cards that aren't waiting to be analyzed ignore it.
    /// </summary>
    public void RefreshAnalyzeButtons()
    {
        foreach (var card in cards.Shown)
            card.RefreshButton();
    }

    protected override void PreShow()
    {
        base.PreShow();
        var films = FilmAnalysisSystem.LastMovies;
        (noMoviesPanel.IsActive, scrollContainer.IsActive) = (films.Count == 0, films.Count > 0);
        // SetData only binds a card to its analysis and sets the poster. The texts and state
        // panels come from the Refresh that follows, which reads the bound model and so can't go
        // first.
        cards.Renew(films, (card, analysis) => card.SetData(analysis, Listener));
        Refresh();
    }

    protected override void TickInternal(float deltaTime)
    {
        foreach (var card in cards.Shown)
            card.Tick(deltaTime);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        cards.Clear();
    }
}

/// <summary>Carries out what the player wants done with a film in the <see cref="AnalysisMenu"/>.</summary>
public interface IAnalysisMenuEventsListener
{
    void OnAnalyzeButtonClicked(FilmAnalysisController analysis);

    /// <summary>The gems have been paid.</summary>
    void OnCompleteAnalysisButtonClicked(FilmAnalysisController analysis);

    void OnResultButtonClicked(FilmAnalysisController analysis);
}
