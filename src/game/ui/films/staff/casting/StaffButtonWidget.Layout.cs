/*
 * Builds the button's tile and fills the fields that Refresh writes to, so Build has to run before
 * it. The tile holds two rows for the same place, openElements to invite a choice and
 * filledElements for the person cast, and Refresh activates one of them. The tile as a whole is
 * the selection button.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class StaffButtonWidget
{
    /// <summary>
    /// Both rows use the same pair of widths, so the icon of an open role takes up as much room as
    /// the portrait that replaces it, and the text beside it doesn't jump.
    /// </summary>
    const float PortraitWidth = 280, WidePortraitWidth = 360;

    /// <param name="name">By which tutorials point at it.</param>
    public UIObject Build(string name) => new Tile(name, padding: 12, align: StackAlign.Stretch)
    {
        this,
        new Row(32)
        {
            new Row(justify: StackAlign.Center) { new Icon(size: 150).As(out openRoleIcon) }.Wide(PortraitWidth, WidePortraitWidth),
            new Column(4) { Text.Title().As(out openRoleLabel), Text.Body("UI_ROLE_CHOOSE", Palette.SecondInk) }.Grow(),
            new Chip(Palette.Teal, 96, margin: 24) { Icon.Glyph("plus", Palette.White) },
            new Spacer().Grow(0).Wide(8),
        }.Keep(out openElements).Grow(),
        new Row(32, new Padding(0, 0, 16, 0), StackAlign.Stretch)
        {
            new Bust(out background, out staffImage) { new Badge(color: Palette.Plum).On(Anchors.Bottom, up: 14).As(out roleLabel) }
                .Wide(PortraitWidth, WidePortraitWidth),
            new Column(0, justify: StackAlign.Center)
            {
                new Row { Text.Title().As(out nameLabel).Share(), rarityWidget.Build() },
                new Row(24) { figures.BuildStats().Wide(380), new Spacer(), figures.BuildCost() },
            }.Share(),
        }.Keep(out filledElements).Grow(),
        new WarningFrame().As(out unfilledWarning),
    }.As(out selectionButton);
}
