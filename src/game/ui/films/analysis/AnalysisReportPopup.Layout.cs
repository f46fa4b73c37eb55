/*
 * Builds the report popup: poster, title and description above a scrolling list of clue rows. The
 * fields that SetData fills, including the row pool, are assigned here, so Build has to come
 * first.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class AnalysisReportPopup
{
    /// <summary>
    /// Limits the list alone; the poster row above it is outside the scroll area and stays in view.
    /// </summary>
    const float ListHeight = 860;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_ANALYSIS_REPORT_TITLE", "idea_points").As(out closeButton), 8)
        {
            new Row(32)
            {
                new FilmPoster(210).As(out posterImage),
                new Column(8) { Text.Head().Wrapping().As(out titleLabel), Text.Body("UI_ANALYSIS_REPORT_DESC", Palette.SecondInk) }.Grow(),
            },
            new ScrollArea
            {
                new Column().With(clueWidgets = new PooledRows<AnalyzedCluePopupWidget>(() => new AnalyzedCluePopupWidget().Build())),
            }.UpTo(ListHeight),
        },
    };
}
