using SkiaSharp;

namespace Orvanta.Core;

/// <summary>The colours that screens ask for by name.</summary>
public interface IColorLibrary
{
    /// <summary>An unknown name gives the library's default colour.</summary>
    SKColor GetAssociatedColor(string key);
}
