using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A red field with rays, for a prize that stands in its middle. Write on it in white.</summary>
public sealed class Spotlight : Column
{
    static readonly SKColor wine = new(0xFF8E1D47);

    public Spotlight() : base(Spacing.Gap, new Padding(32), StackAlign.Center)
    {
        Name = "Spotlight";
        Add(new Painted(Paint));
    }

    static void Paint(SKCanvas canvas, SKRect bounds)
    {
        canvas.Save();
        canvas.ClipBox(bounds, Radii.Card);
        canvas.Gradient(bounds, Palette.Coral, wine);
        GroundLook.PaintRays(canvas, new SKPoint(bounds.MidX, bounds.MidY), bounds.Width, Palette.White.Fade(.1f));
        canvas.Restore();
    }
}
