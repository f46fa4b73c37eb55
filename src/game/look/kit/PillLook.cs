using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The dark pills over the city that count money, gems and ideas.</summary>
public static class PillLook
{
    public const float Height = 76;
    public const float IconSize = 78;

    const float PlusRadius = 25;

    static readonly SKColor edge = new(0x966E5A9A);

    /// <param name="hasPlus">A green plus at the right end offers more of it.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, bool hasPlus = false)
    {
        var radius = bounds.Height / 2;
        Shadows.Paint(canvas, bounds, radius, Shadow.Pill);
        canvas.Box(bounds, radius, Palette.Ink.Fade(.92f));
        canvas.Frame(bounds, radius, edge, 3);
        if (!hasPlus)
            return;

        var center = new SKPoint(bounds.Right - 36, bounds.MidY - 2);
        canvas.Disc(center with { Y = center.Y + 4 }, PlusRadius, Palette.GreenLip);
        canvas.Disc(center, PlusRadius, Palette.Green.Lighter(.12f));
        Icons.Paint(canvas, Painting.Around(center, 17), "plus", Palette.White);
    }
}
