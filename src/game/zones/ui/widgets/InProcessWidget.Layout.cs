/*
 * Lays out a round gauge with an icon on the left, and the remaining time above a moving strip on
 * the right. The parts that SetData and TickInternal write to are kept in fields of the other
 * half, so Build has to run before them.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

partial class InProcessWidget
{
    public static Template Template { get; } = new("InProcessWidget", () => new InProcessWidget().Build());

    SceneObject Build() => new("InProcessWidget")
    {
        this,
        new HangingSign(new Sign(width: 330, height: 124)
        {
            new UIObject("Process")
            {
                // The paper disc of 84 covers the gold one of 100, which leaves a ring 8 wide.
                new UIObject("Left", Anchors.Fill)
                {
                    new Image { Color = Palette.Gold, Fill = ImageFill.Clockwise, Radius = 50 },
                }.As(out progressFillImage),
                new UIObject("Middle", size: new Vector2(84)) { new Image { Color = Palette.Paper, Radius = 42 } },
                new Icon(size: 72).As(out icon),
            }.Wide(100).High(100),
            new Column(gap: 8)
            {
                Text.Number(alignment: TextAlignment.Left).As(out remainingTimeLabel).High(40),
                (strips = new ScrollingStrip(width: 176, height: 36)),
            },
        }, SignRank.Work),
    };
}
