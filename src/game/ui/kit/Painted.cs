using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Fills its object's rectangle with one of the studio's looks.</summary>
/// <param name="overflow">How far its shadow reaches.</param>
public sealed class Painted(Action<SKCanvas, SKRect> look, float overflow = 0) : Graphic
{
    public const float CardShadow = 48;
    public const float SheetShadow = 96;

    public override float Overflow => overflow;

    public override void Paint(SKCanvas canvas, SKRect bounds) => look(canvas, bounds);
}
