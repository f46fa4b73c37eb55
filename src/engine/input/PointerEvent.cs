using System.Numerics;

namespace Orvanta.Engine;

/// <summary>One touch of the screen, from its press to its release. Positions are pixels of the window, y downwards.</summary>
public sealed class PointerEvent
{
    public Vector2 PressPosition { get; init; }

    public Vector2 Position { get; internal set; }

    /// <summary>The way since the event before.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>What the finger came down on.</summary>
    public UIObject? Pressed { get; init; }

    /// <summary>Somebody has dealt with it: objects further up are not told.</summary>
    public bool IsUsed { get; private set; }

    public void Use() => IsUsed = true;

    internal PointerEvent Renew()
    {
        IsUsed = false;
        return this;
    }
}
