using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>What lies behind and between things: the dimmed city, rays of light, a dividing line.</summary>
public static class GroundLook
{
    const int Rays = 12;

    /// <summary>Dims the city behind a menu.</summary>
    /// <param name="strength">0 to 1, while the menu comes and goes.</param>
    public static void PaintDim(SKCanvas canvas, SKRect bounds, float strength = 1) =>
        canvas.DrawRect(bounds, Brush.Fill(Palette.Plum.Fade(.62f * strength)));

    public static void PaintDivider(SKCanvas canvas, SKRect bounds) =>
        canvas.Box(new SKRect(bounds.Left, bounds.MidY - 2, bounds.Right, bounds.MidY + 2), 2, Palette.Line);

    /// <summary>Rays that spread from a point behind a prize; clip them to their card.</summary>
    public static void PaintRays(SKCanvas canvas, SKPoint center, float length, SKColor color, float turn = 0)
    {
        using var outline = new SKPathBuilder();
        for (var i = 0; i < Rays; i++)
        {
            var angle = MathF.Tau * i / Rays + turn;
            outline.MoveTo(center);
            outline.LineTo(Reach(center, length, angle));
            outline.LineTo(Reach(center, length, angle + MathF.PI / Rays));
            outline.Close();
        }
        using var rays = outline.Detach();
        canvas.DrawPath(rays, Brush.Fill(color));
    }

    static SKPoint Reach(SKPoint center, float length, float angle) =>
        new(center.X + MathF.Sin(angle) * length, center.Y - MathF.Cos(angle) * length);
}
