/*
 * Builds the analysis screen: a sheet whose body holds both a scrolling grid of film cards and a
 * message for when there are no films. Both are built together and kept in fields, and PreShow
 * later activates one of them. The card pool is created here too, so Build has to run before
 * anything refreshes the menu.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class AnalysisMenu
{
    const float CardWidth = 900;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar("UI_ANALYSIS_TITLE", "reel", "UI_ANALYSIS_NOTE").As(out closeButton), 0)
        {
            new ScrollArea
            {
                // The pool gets a factory instead of finished cards; PreShow decides how many are
                // needed when it renews them from the list of films.
                new TileGrid(CardWidth).With(cards = new PooledRows<FilmAnalysisWidget>(() => new FilmAnalysisWidget().Build())),
                new Remark("OTIS", "UI_ANALYSIS_ADVICE"),
            }.Keep(out scrollContainer),
            new Column(24, align: StackAlign.Center, justify: StackAlign.Center)
            {
                new Icon("clapper", 320),
                Text.Title("UI_ANALYSIS_EMPTY_TITLE"),
                Text.Body("UI_ANALYSIS_EMPTY_DESC", Palette.SecondInk, TextAlignment.Center).Wide(CardWidth),
            }.Grow().Keep<UIObject>(out noMoviesPanel),
        },
    };
}
