/*
 * Lays out the idea step: the title row, the three preset buttons side by side, then two hints,
 * the objectives and the busy notice, of which Refresh shows one at a time.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class CreateAFilmPresetsSubmenu
{
    public override UIObject Build() => new PageRoot(this, 24)
    {
        filmNameWidget.Build(),
        new Row(align: StackAlign.Stretch).Holding(presetButtons.Select(button => button.Build().Share())).Grow().High(0),
        new Hint { objectives.Build() }.Keep(out statsGroup),
        new Hint
        {
            new Row(20)
            {
                new Icon("reel", 76),
                new Column(0) { Text.Strong("UI_CREATEAFILM_BUSY_TITLE"), Text.Small("UI_CREATEAFILM_BUSY_DESC", Palette.HintInk) }.Grow(),
            },
            new WarningFrame().As(out busyWarning),
        }.Keep(out noLocalsGroup),
    };
}
