using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A one-colored sign, such as a cross or an arrow: it takes the color of the image that shows it.</summary>
public sealed class GlyphSprite : Sprite
{
    readonly PictureSprite white;

    public GlyphSprite(string name) => (Name, white) = (name, new(Icons.Get(name, Palette.White)));

    public override Vector2 Size => white.Size;

    public override void Paint(SKCanvas canvas, SKRect bounds, SKColor tint) => white.Paint(canvas, bounds, tint);
}
