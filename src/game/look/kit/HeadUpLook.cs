using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>What lies over the city all the time: the studio's star, the bar with the ways to everywhere, its one great button.</summary>
public static class HeadUpLook
{
    public const float BarHeight = 162;
    public const float StarSize = 128;
    public const float RibbonHeight = 38;
    public const float MainButtonSize = 216;

    const float HoleStep = 37.4f;

    static readonly SKColor hole = new(0xFFE3D2BC);

    /// <summary>The star of the studio's fame in its golden ring.</summary>
    public static void PaintStar(SKCanvas canvas, SKRect bounds, SKPicture star)
    {
        var center = new SKPoint(bounds.MidX, bounds.MidY);
        var radius = bounds.Width / 2;
        Shadows.Paint(canvas, bounds, radius, Shadow.Pill);
        canvas.Disc(center, radius, Palette.Ink);
        canvas.Ring(center, radius - 10, Palette.Gold, 10);
        canvas.Picture(star, Painting.Around(center with { Y = center.Y - 4 }, radius * .62f));
    }

    public static void PaintRibbon(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, bounds.Height / 2, Palette.Gold);

    /// <summary>A small dark pill for a value that belongs to the larger one above it.</summary>
    public static void PaintChip(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, bounds.Height / 2, Shadow.Tile);
        canvas.Box(bounds, bounds.Height / 2, Palette.Ink.Fade(.92f));
    }

    /// <summary>Paper with the holes of a film along its upper edge.</summary>
    public static void PaintBar(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, Radii.Sheet, Shadow.Bubble);
        canvas.Box(bounds, Radii.Sheet, Palette.Paper);
        var holes = (int)((bounds.Width - 2 * Radii.Sheet) / HoleStep);
        var left = bounds.MidX - holes * HoleStep / 2;
        for (var i = 0; i < holes; i++)
            canvas.Box(SKRect.Create(left + i * HoleStep + 9, bounds.Top + 11, 20, 10), 4, hole);
    }

    /// <summary>The rim of paper around the great round button.</summary>
    public static void PaintRim(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, bounds.Width / 2, Shadow.Bubble);
        canvas.Box(bounds, bounds.Width / 2, Palette.Paper);
    }
}
