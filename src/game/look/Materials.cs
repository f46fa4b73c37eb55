using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Looks that whole panels can take on for a while.</summary>
public static class Materials
{
    const float Red = .2126f, Green = .7152f, Blue = .0722f;

    const float Kept = .45f, Lost = 1 - Kept;

    /// <summary>For a picture of what can't be had yet: enough color stays to make the player want it.</summary>
    public static SKColorFilter Faded { get; } = SKColorFilter.CreateColorMatrix(
    [
        Red * Lost + Kept, Green * Lost, Blue * Lost, 0, 0,
        Red * Lost, Green * Lost + Kept, Blue * Lost, 0, 0,
        Red * Lost, Green * Lost, Blue * Lost + Kept, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>For what is locked.</summary>
    public static SKColorFilter Grey { get; } = SKColorFilter.CreateColorMatrix(
    [
        Red, Green, Blue, 0, 0,
        Red, Green, Blue, 0, 0,
        Red, Green, Blue, 0, 0,
        0, 0, 0, 1, 0,
    ]);
}
