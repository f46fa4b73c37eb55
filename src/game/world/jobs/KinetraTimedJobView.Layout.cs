/*
 * Builds the gauge's scene objects in code, as the template from which views are made. Build hands
 * the filling, the container and the icon to the component, which changes them as the job goes on.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.TimedJobs;

partial class KinetraTimedJobView
{
    const float Diameter = 112;
    const float Rim = 8, Ring = 14;

    public static Template Template { get; } = new("TimedJobView", Build);

    static SceneObject Build()
    {
        var filling = new Image { Color = Palette.Coral, Radius = Diameter / 2, Fill = ImageFill.Clockwise };
        // Insets of 8 and 22 leave 96 and 68 of the 112 across, so the filling shows as a ring 14
        // wide around the middle.
        var gauge = new UIObject("Gauge", Anchors.BottomLeft, new Vector2(Diameter), pivot: new Vector2(.5f))
        {
            new Canvas { SortingLayer = "World" },
            Disc(Palette.Paper),
            new UIObject("Trough") { Disc(Palette.Trough) }.Filling(Rim),
            new UIObject("Filling") { filling }.Filling(Rim),
            new UIObject("Middle") { Disc(Palette.Paper) }.Filling(Rim + Ring),
            new Icon("reel", Diameter / 2).As(out Image picture).On(Anchors.Center),
        };
        var container = new SceneObject("Container") { new HangingSign(gauge, SignRank.Gauge) };
        // The component sits above the container, so scaling the container leaves the position
        // alone.
        return new SceneObject { new KinetraTimedJobView { _renderer = filling, _container = container, Picture = picture }, container };
    }

    static Image Disc(SKColor color) => new() { Color = color, Radius = Diameter / 2 };
}
