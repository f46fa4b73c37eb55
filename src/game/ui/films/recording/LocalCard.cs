using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>What both sides of a film set's card have in common: its mascot, its level and its colors.</summary>
sealed class LocalCard
{
    const float EmblemWidth = 150, EastWidth = 320;

    Image background = null!;
    Image localImage = null!;
    Image centerPanel = null!;
    Image eastPanel = null!;
    Label levelLabel = null!;

    /// <param name="emblem">Has room for the mascot.</param>
    /// <param name="center">What is known of the set or its film.</param>
    /// <param name="east">What the player can do.</param>
    public Card Build(UIObject emblem, Column center, Column east) => new(padding: 12)
    {
        new Row(12, align: StackAlign.Stretch)
        {
            new Column(align: StackAlign.Center, justify: StackAlign.Center)
            {
                new Picture().Filling().As(out background),
                emblem.As(out localImage),
                new Badge(color: Palette.Plum).On(Anchors.TopLeft, 24, -24).As(out levelLabel),
            }.Wide(EmblemWidth),
            new Column(padding: new Padding(20, 16), justify: StackAlign.Center) { (centerPanel = Ground()), center }.Share(),
            new Column(padding: new Padding(16), justify: StackAlign.Center) { (eastPanel = Ground()), east }.Wide(EastWidth),
        },
    };

    public void Show(LocalZoneController local, UIZonesAdapter zones)
    {
        background.Sprite = zones.GetLocalCardBackgroundColorId(local);
        localImage.Sprite = zones.GetLocalIcon(local);
        centerPanel.Color = zones.GetLocalCenterPanelBackgroundColor(local);
        eastPanel.Color = zones.GetLocalEastPanelBackgroundColor(local);
        levelLabel.Text = $"{local.Level}";
    }

    /// <summary>What the set adds to a film. Of what it doesn't add, the card says nothing.</summary>
    public static void ShowBonus(UIObject fact, Label label, int bonus)
    {
        fact.IsActive = bonus != 0;
        label.Text = "+" + bonus.ToDotSeparated("N0");
    }

    static Image Ground() => new() { Radius = Radii.Picture, IsPointerTarget = false };
}
