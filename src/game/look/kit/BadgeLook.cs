using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The small pill on a corner that counts what waits for the player.</summary>
public static class BadgeLook
{
    public const float Height = 46;

    const float Rim = 5;

    /// <summary>What is narrower than high becomes a disc.</summary>
    public static void Paint(SKCanvas canvas, SKRect bounds, SKColor color)
    {
        bounds.Inflate(Math.Max(0, bounds.Height - bounds.Width) / 2, 0);
        var rim = bounds;
        rim.Inflate(Rim, Rim);
        canvas.Box(rim, rim.Height / 2, Palette.White);
        canvas.Box(bounds, bounds.Height / 2, color);
    }

    public static SKColor Ink(SKColor color) => color == Palette.Gold ? Palette.Ink : Palette.White;
}
