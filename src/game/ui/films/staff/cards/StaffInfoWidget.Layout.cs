/*
 * Lays out the staff card: portrait with badges over it, name, figures, perks and cost. Build
 * fills the fields that SetWorker writes, so it has to run first; a subclass may wrap the result,
 * as ActionStaffInfoWidget does to put advice beside it.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class StaffInfoWidget
{
    /// <summary>The least that a card needs. Where there is more room, the portrait takes it.</summary>
    public const float Width = 400;

    /// <summary>
    /// The perk grid asks for two rows and the gap between them, 2 * 56 + 8 = 120, however many
    /// perks the worker has.
    /// </summary>
    const float PerkHeight = 56, PerkGap = 8;

    protected virtual float PortraitHeight => 290;

    public virtual UIObject Build() => new Tile("StaffCard", align: StackAlign.Stretch)
    {
        this,
        new Column(10)
        {
            new Bust(out background, out avatarIcon)
            {
                new Column(padding: new Padding(12))
                {
                    new Row(align: StackAlign.Start)
                    {
                        rarityWidget.Build(),
                        new Spacer(),
                        new Chip(Palette.Paper, 68, margin: 8) { new Icon(size: 52).As(out workerTypeIcon) },
                    },
                    new Spacer(),
                    new Chip(Palette.Coral) { Text.Small("UI_STAFF_RECORDING", Palette.White) }.Keep(out recordingPanel),
                }.Filling(),
            }.High(PortraitHeight).Grow(),
            Text.Strong(alignment: TextAlignment.Center).As(out nameLabel),
            figures.BuildStats(),
            new Grid(3, PerkHeight, PerkGap) { perks }.High(2 * PerkHeight + PerkGap),
            figures.BuildCost(),
        }.Grow(),
    }.As(out face).As(out button);
}
