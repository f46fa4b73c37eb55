/*
 * Builds a film's card: poster and figures on top, and beneath them four alternative rows for the
 * stages of its analysis. All four rows are created at once and kept in fields, and
 * RefreshStatePanel activates the one that matches the model's state. A new stage therefore needs
 * both a row here and a case there.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class FilmAnalysisWidget
{
    /// <summary>
    /// Shared by the analyze, complete and result buttons, so the button keeps its width when one
    /// row gives way to the next.
    /// </summary>
    const float ButtonWidth = 440;

    public UIObject Build() => new TintedCard
    {
        this,
        new Row(24, align: StackAlign.Stretch)
        {
            new Column(justify: StackAlign.Center) { new FilmPoster(186).As(out posterImage) },
            new Column(8)
            {
                new Row
                {
                    // The field is assigned inside the expression because Build returns a UI
                    // object for the row, while Refresh needs the widget itself.
                    new Column(0) { Text.Head().Wrapping().As(out titleLabel), Text.Small().As(out lengthLabel) }.Share(),
                    (genreThematicLength = new FilmGenreThematicLengthWidget()).Build(),
                },
                new DarkInset
                {
                    new Row
                    {
                        new Column(0)
                        {
                            // White is the base color for the caption; the figure after it brings
                            // its own color through a tag in the text.
                            Text.Small("", Palette.White).As(out incomeLabel),
                            Text.Small("", Palette.White).As(out ticketsLabel),
                            Text.Small("", Palette.White).As(out costLabel),
                        }.Share(),
                        Text.Strong(alignment: TextAlignment.Center).Wrapping().As(out criticsScoreLabel).Share(.8f),
                    },
                }.Grow(),
            }.Share(),
        },
        new Row
        {
            new Column(0)
            {
                new Row(8) { new Icon("time", 44), Text.Strong().As(out timeToAnalize) },
                Text.Small().As(out offerLabel),
            }.Share(),
            new PriceButton("AnalyzeButton", key: "UI_ANALYSIS_START").As(out analyzeButton).Wide(ButtonWidth),
        }.Keep(out readyToAnalyzePanel),
        new Row
        {
            new Column(8)
            {
                // The remaining time and the bar are rewritten on every tick while the analysis
                // runs; the caption is fixed.
                new Row { Text.Small("UI_ANALYSIS_RUNNING").Grow(), Text.Strong().As(out analyzingDuration) },
                new ProgressBar().As(out analyzingSlider),
            }.Share(),
            new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out completeButton).Wide(ButtonWidth),
        }.Keep(out analyzingPanel),
        new Row
        {
            Text.Strong("UI_ANALYSIS_DONE").Share(),
            new ActionButton("ResultButton", "UI_ANALYSIS_RESULT", ButtonKind.Collect, "idea_points")
                .As(out resultButton).Wide(ButtonWidth),
        }.Keep(out uncoveredPanel),
        new Row(12)
        {
            Text.Body("UI_ANALYSIS_NO_CLUES", Palette.HintInk).Share().Keep(out noCluesParent),
            (clueWidgets = new PooledRows<AnalyzedClueWidget>(() => new AnalyzedClueWidget().Build())),
        }.High(ButtonLook.Height).Keep(out analyzedPanel),
    }.As(out background);
}
