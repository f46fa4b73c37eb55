using System.Numerics;

namespace Orvanta.Engine;

/// <summary>One touch of the screen, from its press to its release. Positions are pixels of the window, y downwards.</summary>
public sealed class PointerEvent
{
    public Vector2 PressPosition { get; init; }

    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the previous event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The object that was pressed.</summary>
    public UIObject? Pressed { get; init; }

    /// <summary>Stops the event from bubbling to the ancestors.</summary>
    public bool IsUsed { get; private set; }

    public void Use() => IsUsed = true;

    internal PointerEvent Renew()
    {
        IsUsed = false;
        return this;
    }
}
