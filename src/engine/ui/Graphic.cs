using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>A component that paints its object's rectangle.</summary>
public abstract class Graphic : Component
{
    SKColor color = SKColors.White;
    SKColorFilter? material;

    /// <summary>Tints what is painted; its alpha fades it.</summary>
    public virtual SKColor Color
    {
        get => color;
        set => Change(ref color, value);
    }

    /// <summary>Changes every color of what is painted, as a gray veil does for what is locked.</summary>
    public SKColorFilter? Material
    {
        get => material;
        set => Change(ref material, value);
    }

    /// <summary>Whether a press on the painted area belongs to this object.</summary>
    public bool IsPointerTarget { get; set; } = true;

    /// <summary>How far the paint reaches beyond the rectangle: shadows, glows.</summary>
    public virtual float Overflow => 0;

    public abstract void Paint(SKCanvas canvas, SKRect bounds);

    /// <summary>The preferred size at this width, or null when any size will do.</summary>
    public virtual Vector2? Measure(float availableWidth) => null;

    /// <summary>Requests a repaint without a new layout.</summary>
    protected void Repaint()
    {
        if (IsAlive && Object is UIObject owner)
            owner.Repaint();
    }

    protected void Change<T>(ref T field, T value, bool changesSize = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
        if (changesSize && IsAlive && Object is UIObject owner)
            owner.LayoutChanged();
    }

    protected override void OnEnable() => Repaint();

    protected override void OnDisable() => Repaint();
}
