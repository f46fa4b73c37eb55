using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Small signs with words or numbers on them: price tag, ribbon and score seal.</summary>
public static class SignLook
{
    /// <summary>How a tag hangs; turn its text by the same angle.</summary>
    public const float TagAngle = -8;

    const float FoldWidth = 56;
    const int SealTeeth = 18;

    static readonly SKColor foldShade = new(0xFFB97812);

    /// <summary>A plum tag that hangs askew, for prices and discounts; write on it in gold.</summary>
    public static void PaintTag(SKCanvas canvas, SKRect bounds)
    {
        canvas.Save();
        canvas.RotateDegrees(TagAngle, bounds.MidX, bounds.MidY);
        Shadows.Paint(canvas, bounds, Radii.Picture, Shadow.Tile);
        canvas.Box(bounds, Radii.Picture, Palette.Ink);
        canvas.Restore();
    }

    /// <summary>A gold ribbon; its folded ends reach out of the bounds on both sides.</summary>
    public static void PaintRibbon(SKCanvas canvas, SKRect bounds)
    {
        PaintFold(canvas, bounds, 1);
        PaintFold(canvas, bounds, -1);
        Shadows.Paint(canvas, bounds, 12, Shadow.Button);
        canvas.Raised(bounds, 12, Palette.Gold, .55f, 7);
    }

    /// <summary>The toothed gold seal for a film's score.</summary>
    public static void PaintSeal(SKCanvas canvas, SKRect bounds)
    {
        var radius = bounds.Width / 2;
        var center = new SKPoint(bounds.MidX, bounds.MidY);
        Shadows.Paint(canvas, bounds, radius, Shadow.Card);
        using var outline = new SKPathBuilder();
        for (var i = 0; i < SealTeeth * 2; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / SealTeeth);
            var reach = i % 2 == 0 ? radius : radius * .9f;
            var corner = new SKPoint(center.X + sine * reach, center.Y - cosine * reach);
            if (i == 0)
                outline.MoveTo(corner);
            else
                outline.LineTo(corner);
        }
        outline.Close();
        using var seal = outline.Detach();
        canvas.DrawPath(seal, Brush.Fill(Palette.Gold));
        canvas.DrawPath(seal, Brush.Stroke(Palette.Gold, 8));
        canvas.Ring(center, radius * .78f, Palette.GoldLip, 4);
    }

    /// <param name="side">1 for the right end, -1 for the left.</param>
    static void PaintFold(SKCanvas canvas, SKRect ribbon, int side)
    {
        var edge = side > 0 ? ribbon.Right : ribbon.Left;
        var top = ribbon.Top + 18;
        var bottom = ribbon.Bottom + 10;
        using var outline = new SKPathBuilder();
        outline.MoveTo(edge - side * FoldWidth, top);
        outline.LineTo(edge + side * FoldWidth, top);
        outline.LineTo(edge + side * FoldWidth * .5f, (top + bottom) / 2);
        outline.LineTo(edge + side * FoldWidth, bottom);
        outline.LineTo(edge - side * FoldWidth, bottom);
        outline.Close();
        using var fold = outline.Detach();
        canvas.DrawPath(fold, Brush.Fill(foldShade));
    }
}
