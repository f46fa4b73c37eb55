namespace Orvanta.Kinetra.Desktop;

/// <summary>How long a frame lasts. An idle game is left open for hours, so it draws far fewer frames while it has no focus.</summary>
static class FramePace
{
    /// <summary>Longer frames are played in several steps, which throw nobody across the lot.</summary>
    public const float LongestStep = 1 / 3f;

    /// <summary>
    /// Longer frames count as so many seconds, as on a machine that woke up. Many drivers show one frame a second while the screen is off
    /// or the window covered, and the studio works on then.
    /// </summary>
    public const float LongestFrame = 3;

    const double BackgroundSlowdown = 6;

    /// <summary>Stays below <see cref="LongestStep"/>, so that one step is enough.</summary>
    const double LongestBackgroundFrame = .3;

    /// <summary>With vsync the display sets the pace, as long as we are a little faster.</summary>
    const double Haste = .95;

    /// <summary>Seconds from the start of a frame to the start of the next.</summary>
    /// <param name="work">Seconds that this frame took to play and draw.</param>
    public static double Interval(int frameRate, double work, bool isInBackground) => isInBackground
        ? Math.Min(BackgroundSlowdown * Math.Max(1d / frameRate, work), LongestBackgroundFrame)
        : Haste / frameRate;
}
