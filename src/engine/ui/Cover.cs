using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Marks an opaque part of the interface, such as the header or a sheet. Signs and buttons that it overlaps fade out.</summary>
public sealed class Cover : Component
{
    /// <summary>Whether it hides any of these pixels of the window.</summary>
    public bool Touches(SKRect pixels)
    {
        var part = (UIObject)Object;
        return part.Canvas is { } canvas && Interface.PlaceOf(canvas, part).MapRect(part.Rect.Bounds).IntersectsWith(pixels);
    }

    protected override void OnEnable() => Engine.Interface.Covers.Add(this);

    protected override void OnDisable() => Engine.Interface.Covers.Remove(this);
}
