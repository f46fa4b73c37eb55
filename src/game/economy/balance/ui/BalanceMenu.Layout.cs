/*
 * Composes the balance menu as one tree: a backdrop, then a popup with the total, two income
 * sources, the video profits hint, the blockbuster list and the button to research. The parts that
 * change later are handed out through As, Keep and out parameters into fields of BalanceMenu.
 * Build leaves the amounts empty and Refresh fills them, so Build has to run first.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class BalanceMenu
{
    /// <summary>
    /// The limit given to UpTo, so that a long list of blockbusters scrolls inside the popup
    /// instead of stretching it.
    /// </summary>
    const float ListHeight = 420;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_BALANCE_TITLE", "coin").As(out closeButton), Spacing.Gap)
        {
            new Row(32, new Padding(0, 0, 0, Spacing.Gap), justify: StackAlign.Center)
            {
                new Icon("money_pile", 176),
                new Column(0)
                {
                    Text.Hero("", Palette.Green).As(out totalIncomeLabel),
                    Text.Strong("", Palette.SecondInk).As(out periodLabel),
                },
            },
            new Row
            {
                BuildSource("headquarters", "UI_BALANCE_STUDIO", out studioIncomeLabel),
                BuildSource("reel", "UI_BALANCE_FILMS", out moviesIncomeLabel),
            },
            new Hint
            {
                new Row
                {
                    Icon.Glyph("video", Palette.HintInk),
                    Text.Strong("UI_BALANCE_VIDEO_PROFITS", Palette.HintInk).Grow(),
                    Text.Number().As(out videoProfitsTimeLabel),
                },
            }.Keep(out videoProfitsIndicator),
            new Column(0)
            {
                new Row { Text.Head("UI_BALANCE_BLOCKBUSTERS").Grow(), Text.Strong("", Palette.SecondInk).As(out blockbustersCountLabel) },
                Text.Small("UI_BALANCE_BLOCKBUSTERS_DESC").Wrapping(),
                new ScrollArea
                {
                    new Column(8).With(rows = new PooledRows<MovieSuccessWidget>(() => new MovieSuccessWidget().Build())),
                }.UpTo(ListHeight),
            },
            new ActionButton("GoButton", "UI_BALANCE_GO_TO_RESEARCH", ButtonKind.Second, "research").As(out goButton),
        },
    };

    /// <summary>
    /// Builds the box of one income source. Its amount starts without text and goes back through
    /// the out parameter, because the caller keeps each label in a field of its own.
    /// </summary>
    static Inset BuildSource(string icon, string key, out Label amount) => new Inset
    {
        new Row { new Icon(icon), new Column(0) { Text.Small(key), Text.Head().As(out amount) }.Grow() },
    }.Share();
}
