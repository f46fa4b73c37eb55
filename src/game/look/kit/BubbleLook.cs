using SkiaSharp;

namespace Orvanta.Kinetra.Look;

public enum BubbleSide { Below, Above, Left, Right }

/// <summary>A card with a tip that points at whoever speaks or what is explained.</summary>
public static class BubbleLook
{
    /// <summary>How far the tip reaches out of the bubble.</summary>
    public const float TipLength = 28;

    const float TipWidth = 48;

    /// <summary>A bubble of paper, for speech and for what floats over the city.</summary>
    /// <param name="tip">Where the tip touches the edge, from 0 (left or top) to 1.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, BubbleSide side = BubbleSide.Below, float tip = .5f) =>
        Paint(canvas, bounds, Palette.Paper, side, tip);

    /// <summary>A dark bubble, for the short hints of a tooltip; write on it in white.</summary>
    public static void PaintHint(SKCanvas canvas, SKRect bounds, BubbleSide side = BubbleSide.Below, float tip = .5f) =>
        Paint(canvas, bounds, Palette.Ink, side, tip);

    static void Paint(SKCanvas canvas, SKRect bounds, SKColor color, BubbleSide side, float tip)
    {
        Shadows.Paint(canvas, bounds, Radii.Card, Shadow.Bubble);
        canvas.Box(bounds, Radii.Card, color);
        canvas.Save();
        Turn(canvas, bounds, side, tip);
        using var outline = new SKPathBuilder();
        outline.MoveTo(-TipWidth / 2, -4);
        outline.LineTo(TipWidth / 2, -4);
        outline.LineTo(4, TipLength - 3);
        outline.QuadTo(0, TipLength, -4, TipLength - 3);
        outline.Close();
        using var path = outline.Detach();
        canvas.DrawPath(path, Brush.Fill(color));
        canvas.Restore();
    }

    /// <summary>Moves to where the tip begins, looking outwards.</summary>
    static void Turn(SKCanvas canvas, SKRect bounds, BubbleSide side, float tip)
    {
        var reach = Radii.Card + TipWidth / 2;
        var x = Math.Clamp(bounds.Left + bounds.Width * tip, bounds.Left + reach, Math.Max(bounds.Left + reach, bounds.Right - reach));
        var y = Math.Clamp(bounds.Top + bounds.Height * tip, bounds.Top + reach, Math.Max(bounds.Top + reach, bounds.Bottom - reach));
        var (start, angle) = side switch
        {
            BubbleSide.Above => (new SKPoint(x, bounds.Top), 180),
            BubbleSide.Left => (new SKPoint(bounds.Left, y), 90),
            BubbleSide.Right => (new SKPoint(bounds.Right, y), -90),
            _ => (new SKPoint(x, bounds.Bottom), 0),
        };
        canvas.Translate(start.X, start.Y);
        canvas.RotateDegrees(angle);
    }
}
