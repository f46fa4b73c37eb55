using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Tabs: a plum pill that slides in a trough.</summary>
public static class TabLook
{
    public const float Height = 92;

    /// <summary>Between the trough's edge and the pill.</summary>
    public const float Margin = 6;

    const float TroughRadius = 30;
    const float PillRadius = 26;

    static readonly Shadow pillShadow = new(12, 5, .25f);

    public static void PaintTrough(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, TroughRadius, Palette.Inset);

    /// <param name="color">The trough's own color leaves no pill to be seen.</param>
    public static void PaintPill(SKCanvas canvas, SKRect bounds, SKColor color)
    {
        if (color == Palette.Inset)
            return;
        Shadows.Paint(canvas, bounds, PillRadius, pillShadow);
        canvas.Box(bounds, PillRadius, color);
    }
}
