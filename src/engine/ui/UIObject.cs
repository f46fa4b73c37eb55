using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>A scene object of the interface: it has a rectangle, and is painted and arranged by the canvas above it.</summary>
public class UIObject : SceneObject
{
    public UIObject(string name, Anchors? anchors = null, Vector2 size = default, Vector2 position = default, Vector2? pivot = null)
        : base(name, new RectTransform())
    {
        Rect.Anchors = anchors ?? Anchors.Center;
        Rect.Pivot = pivot ?? Rect.Anchors.NaturalPivot;
        Rect.SizeDelta = size;
        Rect.AnchoredPosition = position;
    }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The canvas that paints this object: its own, or the nearest above.</summary>
    public Canvas? Canvas => GetInParents<Canvas>();

    /// <summary>Where the object and all below it were painted last, in its canvas.</summary>
    internal SKRect PaintedArea { get; set; }

    /// <summary>Marks this object's area as dirty.</summary>
    public void Repaint() => Canvas?.Repaint(this);

    /// <summary>Invalidates the layout, after a change of preferred size or of the children.</summary>
    public void LayoutChanged() => Canvas?.LayoutChanged();

    /// <summary>A canvas that moves keeps its cached picture; anything else is repainted.</summary>
    internal void Moved()
    {
        if (Get<Canvas>() is null)
            Repaint();
    }

    protected override void ChildrenChanged()
    {
        LayoutChanged();
        Repaint();
    }
}
