using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>A rectangle of the interface, held by anchors to its parent. Units are the canvas's own, with y upwards.</summary>
public sealed class RectTransform : Transform
{
    Anchors anchors = Anchors.Center;
    Vector2 pivot = new(.5f);
    Vector2 anchoredPosition;
    Vector2 sizeDelta;
    Vector2 size;
    float depth;
    float lift;
    float maximumWidth = float.PositiveInfinity;
    float maximumHeight = float.PositiveInfinity;

    public Anchors Anchors
    {
        get => anchors;
        set => Set(ref anchors, value);
    }

    /// <summary>The point of the rectangle by which it is placed, turned and scaled.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value)
                return;
            Set(ref pivot, value);
            Owner.Get<Canvas>()?.Resized();
        }
    }

    /// <summary>From the anchors to the pivot. Changing it doesn't invalidate the layout.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (anchoredPosition == value)
                return;
            anchoredPosition = value;
            Changed();
        }
    }

    /// <summary>How far it stands above its place, as buttons do under the mouse. No layout knows of it.</summary>
    public float Lift
    {
        get => lift;
        set
        {
            if (lift == value)
                return;
            lift = value;
            Changed();
        }
    }

    /// <summary>The size beyond that of the anchored area: the whole size where the anchors are a point.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>Caps the width, however wide the anchored area is.</summary>
    public float MaximumWidth
    {
        get => maximumWidth;
        set => Set(ref maximumWidth, value);
    }

    /// <summary>Caps the height, however high the anchored area is.</summary>
    public float MaximumHeight
    {
        get => maximumHeight;
        set => Set(ref maximumHeight, value);
    }

    public Vector2 Size
    {
        get
        {
            Refresh();
            return size;
        }
    }

    public float Width
    {
        get => Size.X;
        set => SizeDelta = sizeDelta with { X = value - AnchoredArea.X };
    }

    public float Height
    {
        get => Size.Y;
        set => SizeDelta = sizeDelta with { Y = value - AnchoredArea.Y };
    }

    /// <summary>The rectangle around its own pivot, as painters want it: y downwards.</summary>
    public SKRect Bounds
    {
        get
        {
            var of = Size;
            return SKRect.Create(-pivot.X * of.X, (pivot.Y - 1) * of.Y, of.X, of.Y);
        }
    }

    UIObject Owner => (UIObject)Object;

    Vector2 AnchoredArea => Parent is RectTransform parent ? parent.Size * (anchors.Max - anchors.Min) : Vector2.Zero;

    /// <summary>Holds on to the whole parent, with these margins inside it.</summary>
    public void FillParent(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        Anchors = Anchors.Fill;
        SizeDelta = new Vector2(-left - right, -top - bottom);
        AnchoredPosition = new Vector2(left - (left + right) * pivot.X, bottom - (top + bottom) * pivot.Y);
    }

    /// <summary>Whether a point in canvas space lies inside, or where the rectangle stood before it was lifted.</summary>
    public bool Contains(Vector2 point)
    {
        var (local, bounds) = (ToLocalPoint(new Vector3(point, 0)), Bounds);
        bounds.Bottom += lift;
        return bounds.Contains(local.X, -local.Y);
    }

    /// <summary>Where a pixel of the window lies, seen from the pivot; null outside any canvas.</summary>
    public Vector2? FromPixels(Vector2 pixel) =>
        Owner.Canvas is { } canvas ? ToLocalPoint(new Vector3(canvas.FromPixels(pixel), 0)).AsVector2() : null;

    protected override void Measure()
    {
        var before = size;
        size = Vector2.Min(AnchoredArea + sizeDelta, new Vector2(maximumWidth, maximumHeight));
        if (size != before)
            Owner.Get<Canvas>()?.Resized();
    }

    protected override Vector3 ReadLocalPosition() => new(AnchorPoint + anchoredPosition + new Vector2(0, lift), depth);

    protected override void WriteLocalPosition(Vector3 value)
    {
        anchoredPosition = new Vector2(value.X, value.Y - lift) - AnchorPoint;
        depth = value.Z;
    }

    protected override void Changed()
    {
        base.Changed();
        Owner.Moved();
    }

    /// <summary>Where the anchors are, seen from the parent's pivot.</summary>
    Vector2 AnchorPoint => Parent is RectTransform parent
        ? parent.Size * (anchors.Min + (anchors.Max - anchors.Min) * pivot - parent.pivot)
        : Vector2.Zero;

    void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Changed();
        Owner.LayoutChanged();
    }
}
