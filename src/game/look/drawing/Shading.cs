using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The house shading: sunlight falls on every drawn thing from the upper left, its shade is plum.</summary>
static class Shading
{
    /// <summary>Fills the path, darkens a crescent at its lower right and lightens a thinner one at its upper left.</summary>
    public static void Paint(SKCanvas canvas, SKPath path, SKColor color, float depth)
    {
        canvas.DrawPath(path, Brush.Fill(color));
        PaintCrescent(canvas, path, -depth, -depth * 1.1f, color.Darker(.2f));
        PaintCrescent(canvas, path, depth * .6f, depth * .7f, color.Lighter(.42f));
    }

    /// <summary>What is left of the path when it is covered by itself, moved.</summary>
    static void PaintCrescent(SKCanvas canvas, SKPath path, float x, float y, SKColor color)
    {
        using var cover = new SKPath(path);
        cover.Offset(x, y);
        using var crescent = path.Op(cover, SKPathOp.Difference);
        if (crescent is not null)
            canvas.DrawPath(crescent, Brush.Fill(color));
    }
}
