/*
 * Builds the tile of one research: the picture with its veil and badge, the title, and three rows
 * for price, progress and completion. The three rows are equally high and Refresh chooses among
 * them, so the tile keeps its size when the research moves on. Build also fills the fields that
 * SetData and Refresh write to, and so has to run before them.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ResearchButtonWidget
{
    /// <summary>
    /// Public because ResearchShelf hands it to the grid that holds the tiles.
    /// </summary>
    public const float Width = 310;

    const float PictureHeight = 220;
    /// <summary>
    /// Fixed, because titles wrap: a short one takes as much room as a long one.
    /// </summary>
    const float TitleHeight = 76;
    const float FootHeight = 44;
    const float IconSize = 36;

    public UIObject Build() => new Tile("Button", gap: 6, padding: 10, align: StackAlign.Stretch)
    {
        this,
        researchIcon.Build(PictureHeight).Holding(
        [
            new LockVeil().Keep(out shadowMask),
            new Badge("!", Palette.Gold).On(Anchors.TopRight, -12, -12).Keep(out researchAvailableIcon),
        ]),
        Text.Strong(alignment: TextAlignment.Center).Wrapping().As(out title).High(TitleHeight),
        new Row(5, justify: StackAlign.Center)
        {
            new Icon(size: IconSize).As(out currencyIcon),
            Text.Small().As(out priceLabel),
            new Row(5, padding: new Padding(7, 0, 0, 0)) { new Icon("icon_idea_points", IconSize), Text.Small().As(out ideaPointsLabel) }
                .Keep(out ideaPoints),
        }.High(FootHeight).Keep(out prices),
        new Row(10) { new ProgressBar(height: 24).As(out progressFill).Share(), Text.Small("", Palette.Ink).As(out timerLabel) }
            .High(FootHeight).Keep(out timerParent),
        new Row(8, justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green, 32), Text.Small("UI_RESEARCH_DONE", Palette.Green) }
            .High(FootHeight).Keep(out researchFinishedIcon),
    }.As(out button).As(out face);
}
