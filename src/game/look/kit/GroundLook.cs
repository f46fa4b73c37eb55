using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>What lies behind and between things: the dimmed city, rays of light, a dividing line.</summary>
public static class GroundLook
{
    const int Rays = 12;

    /// <summary>The veil that dims the city behind a menu.</summary>
    /// <param name="strength">0 to 1.</param>
    public static SKColor Dim(float strength) => Palette.Plum.Fade(.62f * strength);

    public static void PaintDim(SKCanvas canvas, SKRect bounds, float strength = 1) => canvas.DrawRect(bounds, Brush.Fill(Dim(strength)));

    public static void PaintDivider(SKCanvas canvas, SKRect bounds) =>
        canvas.Box(new SKRect(bounds.Left, bounds.MidY - 2, bounds.Right, bounds.MidY + 2), 2, Palette.Line);

    /// <summary>Rays that spread from a point behind a prize; clip them to their card.</summary>
    public static void PaintRays(SKCanvas canvas, SKPoint center, float length, SKColor color, float turn = 0)
    {
        using var rays = RaysFrom(center, length, turn);
        canvas.DrawPath(rays, Brush.Fill(color));
    }

    /// <summary>Rays and a glow of gold that fade out towards the edge of the bounds, so they need no clip.</summary>
    public static void PaintSunburst(SKCanvas canvas, SKRect bounds)
    {
        var (center, radius) = (new SKPoint(bounds.MidX, bounds.MidY), bounds.Width / 2);
        using var rays = RaysFrom(center, radius, 0);
        SKColor[] colors = [Palette.Gold.Fade(.8f), Palette.Gold.Fade(0)];
        using var fading = SKShader.CreateRadialGradient(center, radius, colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fading };
        canvas.DrawCircle(center, radius, paint);
        canvas.DrawPath(rays, paint);
    }

    static SKPath RaysFrom(SKPoint center, float length, float turn)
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
        return outline.Detach();
    }

    static SKPoint Reach(SKPoint center, float length, float angle) =>
        new(center.X + MathF.Sin(angle) * length, center.Y - MathF.Cos(angle) * length);
}
