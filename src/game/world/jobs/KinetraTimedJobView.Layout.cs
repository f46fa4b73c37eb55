using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.TimedJobs;

partial class KinetraTimedJobView
{
    const float Diameter = 104;
    const float Rim = 12;

    public static Template Template { get; } = new("TimedJobView", Build);

    static SceneObject Build()
    {
        var filling = new Image { Color = Palette.Gold, Radius = Diameter / 2, Fill = ImageFill.Clockwise };
        var gauge = new UIObject("Gauge", Anchors.BottomLeft, new Vector2(Diameter), pivot: new Vector2(.5f))
        {
            new Canvas { SortingLayer = "World" },
            new Image { Color = Palette.Plum, Radius = Diameter / 2 },
            new UIObject("Filling", Anchors.Fill, new Vector2(-2 * Rim)) { filling },
        };
        var container = new SceneObject("Container") { new HangingSign(gauge) };
        return new SceneObject { new KinetraTimedJobView { _renderer = filling, _container = container }, container };
    }
}
