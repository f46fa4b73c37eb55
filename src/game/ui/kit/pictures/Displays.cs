using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Something for sale in the middle of a colored ground. What is added lies over it.</summary>
public sealed class Display : UIObject
{
    /// <param name="ground">The name of a drawing; without one the menu gives the sprite.</param>
    public Display(string ground, Icon goods) : base("Display")
    {
        Add(new Picture(ground).Filling());
        Add(goods.On(Anchors.Center));
    }
}

/// <summary>A wide, colored card for a special offer: words at the left, in white, and a picture in rays of light at the right.</summary>
public sealed class Banner : Row
{
    public const float PictureSize = 320;

    const float Margin = 36;

    public Banner(SKColor color) : base(Spacing.Gap, new Padding(Margin), StackAlign.Stretch)
    {
        Name = "Banner";
        Add(new Painted((canvas, bounds) => CardLook.PaintBanner(canvas, bounds, color, Margin + PictureSize / 2), Painted.CardShadow));
    }
}

/// <summary>Rays of gold that turn slowly behind a prize. They are painted once.</summary>
public sealed class Sunburst : UIObject
{
    public Sunburst(float size) : base("Sunburst", size: new Vector2(size))
    {
        Add(new Canvas());
        Add(new Painted(GroundLook.PaintSunburst) { IsPointerTarget = false });
        Add(new Rotate { Axis = -Vector3.UnitZ, RotationSpeed = 12 });
    }
}
