using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Looks that whole panels can take on for a while.</summary>
public static class Materials
{
    const float Red = .2126f, Green = .7152f, Blue = .0722f;

    /// <summary>For what is locked.</summary>
    public static SKColorFilter Grey { get; } = SKColorFilter.CreateColorMatrix(
    [
        Red, Green, Blue, 0, 0,
        Red, Green, Blue, 0, 0,
        Red, Green, Blue, 0, 0,
        0, 0, 0, 1, 0,
    ]);
}
