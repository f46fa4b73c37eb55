/*
 * Draws a row of numbered discs on a thin line. The bounds should be Width(steps) by Height,
 * because Paint takes the radius from the bounds but the spacing from a fixed distance.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The numbered discs in a wizard's title: gold up to the step that the player is at.</summary>
public static class StepsLook
{
    public const float Height = 68;

    const float Distance = 104;

    static readonly SKColor ahead = new(0xFF6A569C);

    /// <summary>
    /// Four steps need 68 + 3 * 104 = 380.
    /// </summary>
    public static float Width(int steps) => Height + (steps - 1) * Distance;

    /// <param name="current">Counted from 0.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, int steps, int current)
    {
        var radius = bounds.Height / 2;
        var line = new SKRect(bounds.Left + radius, bounds.MidY - 3, bounds.Right - radius, bounds.MidY + 3);
        // Painted first, so that the discs cover it.
        canvas.Box(line, 3, ahead);
        for (var i = 0; i < steps; i++)
        {
            var center = new SKPoint(bounds.Left + radius + i * Distance, bounds.MidY);
            // With current at 1, the discs numbered 1 and 2 are gold.
            var isReached = i <= current;
            canvas.Disc(center, radius, isReached ? Palette.Gold : ahead);
            var ink = isReached ? Palette.Ink : Palette.White;
            new TextLayout($"{i + 1}", TextStyles.Number).Paint(canvas, Painting.Around(center, radius), ink);
        }
    }
}
