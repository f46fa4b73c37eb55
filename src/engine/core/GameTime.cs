namespace Orvanta.Engine;

/// <summary>The engine's clock. It moves only when a frame is stepped, so a test can play an hour in a moment.</summary>
public sealed class GameTime
{
    /// <summary>Seconds of game time since the start; slows down and stops with <see cref="Scale"/>.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds since the start, whatever the scale.</summary>
    public double RealTimeSinceStart { get; private set; }

    /// <summary>Length of this frame in game time.</summary>
    public float Delta { get; private set; }

    /// <summary>Length of this frame, whatever the scale.</summary>
    public float UnscaledDelta { get; private set; }

    public float Scale { get; set; } = 1;

    public int Frame { get; private set; }

    /// <summary>Frames a second that the window aims at.</summary>
    public int TargetFrameRate { get; set; } = 60;

    internal void Advance(float seconds)
    {
        UnscaledDelta = seconds;
        Delta = seconds * Scale;
        RealTimeSinceStart += seconds;
        Now += Delta;
        Frame++;
    }
}
