/*
 * Lays a band around the outside of the poster, 30 units wide, and sets bulbs along its middle.
 * Paint goes round the four sides clockwise and hands PaintBulb a running number, which alone
 * decides between light and dark. Nothing is kept between calls, so the caller animates by passing
 * another step.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The cinema's frame of running lights around a poster.</summary>
public static class MarqueeLook
{
    const float Width = 30;
    const float BulbDistance = 44;

    static readonly SKColor ground = new(0xFFC93A28);
    static readonly SKColor edge = new(0xFFF0806A);
    static readonly SKColor lit = new(0xFFFFF6D2);
    static readonly SKColor unlit = new(0xFFF2B45A);
    static readonly SKColor glow = new(0xFFFFE9A8);

    /// <param name="step">Counts up to let the lights run.</param>
    public static void Paint(SKCanvas canvas, SKRect poster, int step = 0)
    {
        var frame = poster;
        frame.Inflate(Width, Width);
        Shadows.Paint(canvas, frame, Width, Shadow.Sheet);
        canvas.Box(frame, Width, ground);
        canvas.Frame(frame, Width, edge, 5);

        var row = poster;
        row.Inflate(Width / 2, Width / 2);
        var across = (int)Math.Round(row.Width / BulbDistance);
        var down = (int)Math.Round(row.Height / BulbDistance);
        // Each side leaves out its end corner, where the next side begins, so no corner gets two
        // bulbs. A row 440 wide holds 10, 44 apart.
        for (var i = 0; i < across; i++)
        {
            PaintBulb(canvas, new SKPoint(row.Left + row.Width * i / across, row.Top), i + step);
            PaintBulb(canvas, new SKPoint(row.Right - row.Width * i / across, row.Bottom), i + step);
        }
        for (var i = 0; i < down; i++)
        {
            PaintBulb(canvas, new SKPoint(row.Right, row.Top + row.Height * i / down), i + step);
            PaintBulb(canvas, new SKPoint(row.Left, row.Bottom - row.Height * i / down), i + step);
        }
    }

    static void PaintBulb(SKCanvas canvas, SKPoint center, int step)
    {
        // Two bulbs shine, then one is dark; raising step by one moves the dark one back a place,
        // anticlockwise. A negative number never leaves 2, so it would stay lit.
        var isLit = step % 3 != 2;
        canvas.Disc(center, 13, glow.Fade(isLit ? .35f : .08f));
        canvas.Disc(center, 7.5f, isLit ? lit : unlit);
    }
}
