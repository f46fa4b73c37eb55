using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Shows only what lies inside the object's rectangle, and lets only that be pressed.</summary>
public sealed class Mask : Component
{
    public float Radius { get; set; }

    /// <summary>So far to both sides things still show: the shadows in a list.</summary>
    public float SideMargin { get; init; }

    /// <summary>What shows, in the object's own space.</summary>
    internal SKRect Area => SKRect.Inflate(((UIObject)Object).Rect.Bounds, SideMargin, 0);
}
