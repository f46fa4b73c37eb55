/*
 * Passes colour keys straight to NamedColours, so the default for unknown names must come from
 * there.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>The studio's own colours.</summary>
public sealed class ColorLibrary : IColorLibrary
{
    public SKColor GetAssociatedColor(string key) => NamedColours.Get(key);
}
