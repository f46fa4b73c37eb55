using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>The painter's two brushes, one pair for each thread: a new paint for every stroke would be wasteful.</summary>
public static class Brush
{
    [ThreadStatic] static SKPaint? fill;
    [ThreadStatic] static SKPaint? stroke;

    /// <summary>Good until the next call.</summary>
    public static SKPaint Fill(SKColor color)
    {
        fill ??= new SKPaint { IsAntialias = true };
        fill.Color = color;
        return fill;
    }

    /// <summary>Round at its ends and corners; good until the next call.</summary>
    public static SKPaint Stroke(SKColor color, float width)
    {
        stroke ??= new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        stroke.Color = color;
        stroke.StrokeWidth = width;
        return stroke;
    }
}
