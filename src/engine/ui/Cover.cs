using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Marks a part of the interface behind which nothing that floats over the world may hang half hidden.</summary>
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
