using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Fills its rectangle with one color. Alone in a canvas it needs no cached picture, however large it is.</summary>
public sealed class Veil : Graphic
{
    public override void Paint(SKCanvas canvas, SKRect bounds) => canvas.DrawRect(bounds, Brush.Fill(Color));
}
