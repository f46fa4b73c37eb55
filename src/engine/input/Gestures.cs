using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A finger's movement over the screen, in pixels.</summary>
public readonly record struct Gesture(Vector2 StartPosition, Vector2 Position, int FingerCount = 1);

/// <summary>
/// Taps, swipes and pinches, wherever they happen; listeners ask themselves whether the interface lies under them.
/// On a desktop a drag is a swipe, and the wheel pinches.
/// </summary>
public sealed class Gestures(FilteredInputModule input, Screen screen)
{
    /// <summary>How far the fingers of a pinch would have moved for one step of the wheel.</summary>
    const float PixelsPerWheelStep = 600;

    /// <summary>How far the finger may slip during a tap: a tenth of an inch, but no fewer pixels on a coarse screen.</summary>
    const float LeastTapRange = 10, TapInches = .1f;

    Vector2 start;
    bool isSwiping;

    /// <summary>A finger has come down; what becomes of it is open.</summary>
    public event Action<Gesture>? Pressed;

    public event Action<Gesture>? SimpleTap;

    public event Action<Gesture>? SwipeStart;

    public event Action<Gesture>? Swipe;

    public event Action<Gesture>? SwipeEnd;

    /// <summary>The mouse has moved with no button down: to this pixel of the city, or to null, onto the interface.</summary>
    public event Action<Vector2?>? Hover;

    /// <summary>The fingers come together: the view moves out.</summary>
    public event Action<float>? PinchIn;

    /// <summary>The fingers part: the view moves in.</summary>
    public event Action<float>? PinchOut;

    public event Action? PinchEnd;

    /// <summary>Whether the last press began on the interface.</summary>
    public bool StartedOverInterface { get; private set; }

    /// <summary>Whether a finger that has gone so far still taps one place.</summary>
    internal bool IsTap(Vector2 start, Vector2 end) =>
        Vector2.Distance(start, end) < Math.Max(LeastTapRange, screen.DotsPerInch * TapInches);

    internal void Press(Vector2 pixel)
    {
        (start, isSwiping) = (pixel, false);
        StartedOverInterface = input.IsOverInterfaceAt(pixel);
        Pressed?.Invoke(new Gesture(pixel, pixel));
    }

    internal void Move(Vector2 pixel)
    {
        if (!isSwiping)
        {
            if (IsTap(start, pixel))
                return;
            isSwiping = true;
            SwipeStart?.Invoke(new Gesture(start, start));
        }
        Swipe?.Invoke(new Gesture(start, pixel));
    }

    internal void Release(Vector2 pixel)
    {
        if (isSwiping)
            SwipeEnd?.Invoke(new Gesture(start, pixel));
        else
            SimpleTap?.Invoke(new Gesture(start, pixel));
        isSwiping = false;
    }

    internal void HoverOver(Vector2? pixel) => Hover?.Invoke(pixel);

    internal void Turn(float steps)
    {
        if (steps > 0)
            PinchOut?.Invoke(steps * PixelsPerWheelStep);
        else
            PinchIn?.Invoke(-steps * PixelsPerWheelStep);
        PinchEnd?.Invoke();
    }
}
