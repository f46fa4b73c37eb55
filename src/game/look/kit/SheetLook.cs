using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The sheet that a menu is written on: paper under a plum header with the perforation of a film.</summary>
public static class SheetLook
{
    public const float HeaderHeight = 176;

    const float HoleWidth = 20;
    const float HoleHeight = 10;
    const float HoleStep = 37;

    static readonly SKColor nightTop = new(0xFF54348C);

    public static void Paint(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, Radii.Sheet, Shadow.Sheet);
        canvas.Box(bounds, Radii.Sheet, Palette.Paper);
        var header = bounds with { Bottom = bounds.Top + HeaderHeight };
        var corner = new SKPoint(Radii.Sheet, Radii.Sheet);
        using var box = new SKRoundRect();
        box.SetRectRadii(header, [corner, corner, SKPoint.Empty, SKPoint.Empty]);
        canvas.Gradient(box, Palette.PlumLight, Palette.Plum);
        PaintPerforation(canvas, header, Palette.Paper.Fade(.8f));
    }

    /// <summary>A plum sheet without header, for the great evenings: a premiere, a reward.</summary>
    public static void PaintNight(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, Radii.Sheet, Shadow.Sheet);
        using var box = new SKRoundRect(bounds, Radii.Sheet, Radii.Sheet);
        canvas.Gradient(box, nightTop, Palette.PlumDeep);
    }

    /// <summary>A row of holes along the lower edge of a box, evenly spread.</summary>
    public static void PaintPerforation(SKCanvas canvas, SKRect bounds, SKColor color)
    {
        var holes = Math.Max(1, (int)((bounds.Width - HoleStep) / HoleStep));
        var step = bounds.Width / (holes + .5f);
        for (var i = 0; i < holes; i++)
        {
            var center = bounds.Left + step * (i + .75f);
            canvas.Box(SKRect.Create(center - HoleWidth / 2, bounds.Bottom - 2 * HoleHeight, HoleWidth, HoleHeight), 4, color);
        }
    }
}
