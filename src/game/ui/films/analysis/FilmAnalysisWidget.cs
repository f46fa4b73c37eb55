/*
 * Presents one released film and drives its analysis from offer to result. SetData binds the card
 * to an analysis, and Refresh then writes the figures, picks the panel for the current state and
 * updates the start button. Between refreshes the tick updates only the running progress or the
 * start button; it doesn't switch panels, so whoever changes the state must call Refresh. Clicks
 * go to the listener, except that finishing early passes through the gem payment first.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmAnalysis;

namespace Orvanta.Kinetra.UI;

/// <summary>A released film's card: how it did, and below that how far its analysis has come.</summary>
public sealed partial class FilmAnalysisWidget : ComposedWidget
{
    const string NOTE_1_COLOR = "movie_note_1";
    const string NOTE_5_COLOR = "movie_note_5";
    const string NOTE_7_COLOR = "movie_note_7";
    const string NOTE_9_COLOR = "movie_note_9";
    const string NOT_ANALYZED_BG = "not_analyzed_background";
    const string ANALYZED_BG = "analyzed_background";
    const string GainColor = "#58FF67";
    const string CostColor = "#FF2B62";

    IAnalysisMenuEventsListener listener = null!;
    Graphic background = null!;
    PosterImage posterImage = null!;
    Label titleLabel = null!;
    FilmGenreThematicLengthWidget genreThematicLength = null!;
    Label lengthLabel = null!;
    Label criticsScoreLabel = null!;
    Label incomeLabel = null!;
    Label ticketsLabel = null!;
    Label costLabel = null!;
    Row readyToAnalyzePanel = null!;
    BuyButton analyzeButton = null!;
    Label timeToAnalize = null!;
    Label offerLabel = null!;
    Row analyzingPanel = null!;
    BuyButton completeButton = null!;
    Slider analyzingSlider = null!;
    Label analyzingDuration = null!;
    Row uncoveredPanel = null!;
    ButtonBase resultButton = null!;
    Row analyzedPanel = null!;
    PooledRows<AnalyzedClueWidget> clueWidgets = null!;
    Text noCluesParent = null!;

    public FilmAnalysisController FilmAnalysis { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
    [
        (analyzeButton, OnAnalyzeButtonClicked),
        (completeButton, OnCompleteButtonClicked),
        (resultButton, () => listener.OnResultButtonClicked(FilmAnalysis)),
    ];

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    [Inject]
    UIFilmAnalysisAdapter Adapter { get; set; } = null!;

    [Inject]
    GemPayments Gems { get; set; } = null!;

    [Inject]
    IFilmAnalysisSystem FilmAnalysisSystem { get; set; } = null!;

    /// <summary>
    /// Read through FilmAnalysis each time, so it is usable only after SetData and follows the card
    /// when it is bound to another film.
    /// </summary>
    FilmAnalysisModel Model => FilmAnalysis.Model;

    public void SetData(FilmAnalysisController filmAnalysis, IAnalysisMenuEventsListener eventsListener)
    {
        (FilmAnalysis, listener) = (filmAnalysis, eventsListener);
        // Set here and not in Refresh, so redrawing the card doesn't create the poster again.
        posterImage.Poster = Model.CreatePoster();
    }

    public void Refresh()
    {
        titleLabel.Text = Model.name;
        genreThematicLength.SetData(Model.genre, Model.mainThematic, Model.length);
        lengthLabel.Text = Engine.Texts.Get($"UI_FILM_LENGTH_{Model.length}");
        incomeLabel.Text = Figure("UI_MOVIE_INCOME", GainColor, "+", Model.movieIncome);
        ticketsLabel.Text = Figure("UI_TICKETS_SOLD", GainColor, "", Model.totalTicketsSold);
        costLabel.Text = Figure("UI_MOVIE_COST", CostColor, " -", Model.movieCost);
        RefreshCriticsScore();
        // Has to come before RefreshButton, which looks at whether the ready panel is active.
        RefreshStatePanel();
        RefreshButton();
    }

    /// <summary>The line beside the button says what an analysis brings, or why it can't begin.</summary>
    public void RefreshButton()
    {
        if (!readyToAnalyzePanel.IsActive)
            return;

        // The first obstacle that applies is the one shown: a player who lacks the money while
        // another analysis runs reads that the lab is busy, not that money is missing.
        var obstacle = FilmAnalysisSystem.IsAnalyzing ? "UI_ANALYSIS_BUSY"
            : FilmAnalysisSystem.IsHQBuilding ? "UI_ANALYSIS_HQ_BUILDING"
            : !FilmAnalysis.CanStartAnalysis() ? "UI_ANALYSIS_NO_MONEY"
            : null;
        analyzeButton.SetInteractable(obstacle is null);
        var line = obstacle ?? (FilmAnalysis.HasNewClues() ? "UI_ANALYSIS_OFFER" : "UI_ANALYSIS_OFFER_IDEAS");
        // The idea points are passed for every line; a text without a placeholder, such as one for
        // an obstacle, simply leaves them out.
        offerLabel.Text = string.Format(Engine.Texts.Get(line), FilmAnalysis.GetAnalysisIdeaPoints());
    }

    protected override void TickInternal(float deltaTime)
    {
        // The start button is checked on each tick because its conditions lie outside this card:
        // another film's analysis, the building and the money. In the two finished states
        // RefreshButton returns at once.
        if (Model.currentState == eAnalysisState.ANALYZING)
            RefreshAnalyzingPanel();
        else
            RefreshButton();
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        clueWidgets.Clear();
    }

    /// <summary>Nothing is neither a gain nor a loss.</summary>
    string Figure(string key, string color, string sign, double amount)
    {
        // The sign depends on the formatted text, so a cost shown as 0 appears without a minus.
        var figure = MoneyUtils.ToReadableMoney(amount);
        return $"{Engine.Texts.Get(key)}: <color={color}>{(figure == "0" ? "" : sign)}{figure}</color>";
    }

    void RefreshCriticsScore()
    {
        // Rounded up before both the text and the color are chosen: 6.2 becomes 7, which reads
        // 7/10, uses UI_NOTE_7 and takes the color for 7 and 8. A score outside 1 to 10 is written
        // in white.
        var score = (int)MathF.Ceiling(Model.criticsScore);
        var color = score switch
        {
            < 1 or > 10 => null,
            <= 4 => NOTE_1_COLOR,
            <= 6 => NOTE_5_COLOR,
            <= 8 => NOTE_7_COLOR,
            _ => NOTE_9_COLOR,
        };
        criticsScoreLabel.Text = $"{score}/10 {Engine.Texts.Get($"UI_NOTE_{score}")}";
        criticsScoreLabel.Color = color is null ? Palette.White : ColorLibrary.GetAssociatedColor(color);
    }

    void RefreshStatePanel()
    {
        var state = Model.currentState;
        readyToAnalyzePanel.IsActive = state == eAnalysisState.READY_TO_ANALIZE;
        analyzingPanel.IsActive = state == eAnalysisState.ANALYZING;
        uncoveredPanel.IsActive = state == eAnalysisState.UNCOVERED;
        analyzedPanel.IsActive = state == eAnalysisState.ANALYZED;
        // The background changes as soon as the analysis starts, not when it is done: a running
        // analysis already has the analyzed color.
        background.Color = ColorLibrary.GetAssociatedColor(readyToAnalyzePanel.IsActive ? NOT_ANALYZED_BG : ANALYZED_BG);
        // The uncovered panel has no branch because its texts are fixed when it is built.
        if (readyToAnalyzePanel.IsActive)
            RefreshReadyPanel();
        else if (analyzingPanel.IsActive)
            RefreshAnalyzingPanel();
        else if (analyzedPanel.IsActive)
            RefreshAnalyzedPanel();
    }

    void RefreshReadyPanel()
    {
        analyzeButton.SetValue(FilmAnalysis.GetAnalysisCost());
        timeToAnalize.Text = FilmAnalysis.GetAnalysisDuration().ToShortReadableTime();
    }

    void RefreshAnalyzingPanel()
    {
        // The price comes from the system's current analysis, not from this card's, so it fits
        // only while this film is the one being analyzed. It is set anew on each tick as the
        // remaining time shrinks.
        completeButton.SetValue(Adapter.GetCompleteButtonValue());
        completeButton.Refresh();
        analyzingSlider.Value = FilmAnalysis.ProgressNormalized;
        // The cast drops fractions, while the gem price rounds up: with 0.5 seconds left the label
        // shows zero but the price is still worked out for one second.
        analyzingDuration.Text = Math.Max(0, (int)FilmAnalysis.RemainingTime).ToShortReadableTime();
    }

    /// <summary>The card keeps only the clues that are worth following; the report has them all.</summary>
    void RefreshAnalyzedPanel()
    {
        // Strictly above 1, so a neutral clue of exactly 1 is left out and one of 1.5 is kept. If
        // none remain, the note about missing clues takes their place.
        var promising = Model.discoveredClues.FindAll(clue => clue.value > 1);
        clueWidgets.Renew(promising, (widget, clue) => widget.SetData(clue, FilmAnalysis));
        noCluesParent.IsActive = promising.Count == 0;
    }

    void OnAnalyzeButtonClicked()
    {
        // Noted before the listener runs, because the listener refreshes the card and the complete
        // button then takes the place of this one.
        Gems.NoteStart();
        listener.OnAnalyzeButtonClicked(FilmAnalysis);
    }

    void OnCompleteButtonClicked()
    {
        // Drops the second half of a double click on the start button, which would otherwise land
        // here and begin a gem payment.
        if (Gems.HasJustStarted)
            return;
        // Copied to locals because the payment's callbacks may run after the card has been bound
        // to another film or the price has moved on. The condition given to Pay checks that this
        // analysis is still the running one.
        var (analysis, gems) = (FilmAnalysis, (int)completeButton.Value);
        Gems.Pay(gems, () => analysis == FilmAnalysisSystem.CurrentAnalysis, () => listener.OnCompleteAnalysisButtonClicked(analysis));
    }
}
