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

    /// <summary>What this object shows is another picture now.</summary>
    public void Repaint() => Canvas?.Repaint(this);

    /// <summary>The size that this object wants, or the order of its children, is another one now.</summary>
    public void LayoutChanged() => Canvas?.LayoutChanged();

    /// <summary>A canvas that moves keeps its picture; anything else is painted anew in its new place.</summary>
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
