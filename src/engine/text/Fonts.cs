/*
 * Builds a font on the first request and hands the same instance to later callers with that weight
 * and size; the sizes of one weight share a cached typeface, read from the fonts folder beside the
 * program.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Cache of the game's typeface in every weight and size.</summary>
public static class Fonts
{
    static readonly ConcurrentDictionary<FontWeight, SKTypeface> typefaces = new();
    static readonly ConcurrentDictionary<(FontWeight, float), SKFont> fonts = new();

    /// <summary>The shared font; treat it as read-only.</summary>
    public static SKFont Get(FontWeight weight, float size) =>
        fonts.GetOrAdd((weight, size), static key => Create(key.Item1, key.Item2));

    static SKFont Create(FontWeight weight, float size) => new(typefaces.GetOrAdd(weight, Load), size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        LinearMetrics = true,
    };

    static SKTypeface Load(FontWeight weight)
    {
        var path = Path.Combine(AppContext.BaseDirectory, "fonts", $"Roboto-{weight}.ttf");
        // The exception leaves GetOrAdd before anything is stored, so a later request tries the
        // file again.
        return SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"The font {path} is missing.", path);
    }
}
