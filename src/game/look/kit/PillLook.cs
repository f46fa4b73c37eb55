using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The dark pills over the city that count money, gems and ideas.</summary>
public static class PillLook
{
    public const float Height = 76;
    public const float IconSize = 78;

    const float PlusRadius = 25;
    const float PlusSpace = 66;

    static readonly SKColor edge = new(0x966E5A9A);

    /// <param name="hasPlus">A green plus at the right end offers more of it.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, SKPicture icon, bool hasPlus = false)
    {
        PaintGround(canvas, bounds, hasPlus);
        canvas.Picture(icon, Painting.Around(new SKPoint(bounds.Left + IconSize / 2 - 3, bounds.MidY - 1), IconSize / 2));
    }

    /// <summary>The pill alone, for one whose icon is an element of its own.</summary>
    public static void PaintGround(SKCanvas canvas, SKRect bounds, bool hasPlus = false)
    {
        var radius = bounds.Height / 2;
        Shadows.Paint(canvas, bounds, radius, Shadow.Pill);
        canvas.Box(bounds, radius, Palette.Ink.Fade(.92f));
        canvas.Frame(bounds, radius, edge, 3);
        if (!hasPlus)
            return;

        var centre = new SKPoint(bounds.Right - 36, bounds.MidY - 2);
        canvas.Disc(centre with { Y = centre.Y + 4 }, PlusRadius, Palette.GreenLip);
        canvas.Disc(centre, PlusRadius, Palette.Green.Lighter(.12f));
        Icons.Paint(canvas, Painting.Around(centre, 17), "plus", Palette.White);
    }

    /// <summary>Where the number stands, between icon and plus.</summary>
    public static SKRect TextBounds(SKRect bounds, bool hasPlus = false) =>
        new(bounds.Left + IconSize, bounds.Top, bounds.Right - (hasPlus ? PlusSpace : 20), bounds.Bottom);
}
