using SkiaSharp;

namespace Orvanta.Core.Game.Utils;

/// <summary>Knows the colors that menus ask for by key.</summary>
public interface IColorLibrary
{
    SKColor GetAssociatedColor(string key);
}

/// <param name="defaultColor">What an unknown key gives.</param>
public sealed class ColorLibrary(SKColor defaultColor, IReadOnlyDictionary<string, SKColor> colors) : IColorLibrary
{
    public SKColor GetAssociatedColor(string key) => colors.GetValueOrDefault(key, defaultColor);
}
