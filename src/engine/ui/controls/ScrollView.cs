using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Shows a part of something larger, which the player drags or turns through. It glides on and springs back.</summary>
public sealed class ScrollView : Component, IDragged, IWheelTurned, IUpdated
{
    /// <summary>Canvas units that one step of the wheel scrolls.</summary>
    public const float WheelStep = 140;

    const float Glide = .05f;
    const float Spring = 12;

    Vector2 speed;
    bool isDragged;

    /// <summary>What is larger; a child of this object, which is the window onto it.</summary>
    public required UIObject Content { get; init; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>0 shows the left and lower end, 1 the right and upper end.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var room = Room;
            return new Vector2(
                room.X > 0 ? Math.Clamp(-Offset.X / room.X, 0, 1) : 0,
                room.Y > 0 ? 1 - Math.Clamp(Offset.Y / room.Y, 0, 1) : 1);
        }
        set => Offset = new Vector2(-value.X, 1 - value.Y) * Room;
    }

    /// <summary>How far the content's upper left corner lies from the view's.</summary>
    public Vector2 Offset
    {
        get
        {
            var at = Content.Rect.LocalPosition;
            return new Vector2(at.X, at.Y) + UpperLeft(Content.Rect) - UpperLeft(View.Rect);
        }
        set => Content.Rect.AnchoredPosition += value - Offset;
    }

    /// <summary>Whether there is more than fits into the view.</summary>
    public bool CanScroll => Allowed(Room) != Vector2.Zero;

    UIObject View => (UIObject)Object;

    /// <summary>How much of the content lies outside.</summary>
    Vector2 Room => Vector2.Max(Vector2.Zero, Content.Rect.Size - View.Rect.Size);

    public void StopMoving() => speed = Vector2.Zero;

    /// <summary>Shows the start at once.</summary>
    public void GoToStart()
    {
        StopMoving();
        NormalizedPosition = Vector2.UnitY;
    }

    public void OnDragStarted(PointerEvent pointer) => (isDragged, speed) = (IsEnabled, Vector2.Zero);

    public void OnDragged(PointerEvent pointer)
    {
        if (!isDragged || View.Canvas is not { } canvas)
            return;
        var step = Allowed(new Vector2(pointer.Delta.X, -pointer.Delta.Y) / canvas.PixelsPerUnit);
        var beyond = Offset - Clamped(Offset);
        Offset += step * new Vector2(beyond.X == 0 ? 1 : .4f, beyond.Y == 0 ? 1 : .4f);
        speed = Vector2.Lerp(speed, step / Math.Max(.001f, Engine.Time.UnscaledDelta), .4f);
    }

    public void OnDragEnded(PointerEvent pointer) => isDragged = false;

    public void OnWheelTurned(float steps)
    {
        if (!IsEnabled)
            return;
        StopMoving();
        Offset = Clamped(Offset + Allowed(Vertical ? new Vector2(0, -steps * WheelStep) : new Vector2(steps * WheelStep, 0)));
    }

    public void Update(float delta)
    {
        if (isDragged)
            return;
        if (speed != Vector2.Zero)
        {
            Offset += speed * delta;
            speed *= MathF.Pow(Glide, delta);
            if (speed.Length() < 5)
                speed = Vector2.Zero;
        }
        var (now, inside) = (Offset, Clamped(Offset));
        if (now == inside)
            return;
        speed = Vector2.Zero;
        Offset = Vector2.Distance(now, inside) < .5f ? inside : Vector2.Lerp(now, inside, Math.Min(1, Spring * delta));
    }

    Vector2 Allowed(Vector2 step) => new(Horizontal ? step.X : 0, Vertical ? step.Y : 0);

    Vector2 Clamped(Vector2 offset)
    {
        var room = Room;
        return new Vector2(Math.Clamp(offset.X, -room.X, 0), Math.Clamp(offset.Y, 0, room.Y));
    }

    /// <summary>Seen from the rectangle's own pivot.</summary>
    static Vector2 UpperLeft(RectTransform rect) => new(rect.Bounds.Left, -rect.Bounds.Top);
}
