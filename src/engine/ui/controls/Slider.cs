/*
 * Holds a number between two ends and lets a press or a drag set it. Follow turns the pointer's
 * position into a share of the width, NormalizedValue turns that into a number, and the setter of
 * Value rounds, limits, stores and announces it.
 */
namespace Orvanta.Engine;

/// <summary>A value between two ends: shown as progress, or dragged by the player.</summary>
public sealed class Slider : Control, IPointerDown, IDragged
{
    float current;

    public event Action<float>? ValueChanged;

    public float Minimum { get; set; }

    public float Maximum { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>Only shows its value.</summary>
    public bool IsReadOnly { get; init; }

    public float Value
    {
        get => current;
        set
        {
            var next = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Minimum, Maximum);
            // An unchanged value raises no event, so a drag within one whole number stays silent.
            if (next == current)
                return;
            // Stored before the event, so that handlers read the new value.
            current = next;
            Repaint();
            ValueChanged?.Invoke(next);
        }
    }

    /// <summary>0 to 1 between the ends.</summary>
    public float NormalizedValue
    {
        get => Maximum > Minimum ? (current - Minimum) / (Maximum - Minimum) : 0;
        set => Value = Minimum + (Maximum - Minimum) * value;
    }

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnDragStarted(PointerEvent pointer) { }

    public void OnDragged(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnded(PointerEvent pointer) { }

    void Follow(PointerEvent pointer)
    {
        if (IsReadOnly || !CanReact || Object is not UIObject { Canvas: { } canvas } owner)
            return;
        var point = canvas.FromPixels(pointer.Position);
        var bounds = owner.Rect.Bounds;
        // A pointer 50 units into a width of 200 gives .25. Outside the bounds the share leaves 0
        // to 1, and the clamp in Value brings it back to an end.
        NormalizedValue = (owner.Rect.ToLocalPoint(new(point, 0)).X - bounds.Left) / bounds.Width;
    }
}
