using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Recovers clicks that Raylib misses because press and release fall between two of its polls.</summary>
/// <param name="raylibButton">Raylib's name for the same button.</param>
sealed class LostClicks(ButtonWatch? watch, PointerButton button, MouseButton raylibButton)
{
    /// <summary>Seconds within which both Raylib and the system have reported a press, if they ever will.</summary>
    const double Delay = .03;

    readonly Stopwatch sinceLastPress = new();

    /// <summary>The pointer's position at the poll after the last press, since the press can arrive before the motion.</summary>
    Vector2? place;

    /// <summary>Presses that the system has reported, minus those that Raylib has.</summary>
    int unreported;

    /// <summary>The position of a missed click, or null.</summary>
    public Vector2? Find(Vector2 position)
    {
        if (watch is null)
            return null;
        place ??= position;
        if (watch.TakePresses(button) is > 0 and var presses)
            Count(presses);
        if (Raylib.IsMouseButtonPressed(raylibButton))
            Count(-1);
        if (!sinceLastPress.IsRunning || sinceLastPress.Elapsed.TotalSeconds < Delay)
            return null;
        sinceLastPress.Reset();
        var isLost = unreported > 0;
        unreported = 0;
        return isLost ? place : null;
    }

    void Count(int presses)
    {
        unreported += presses;
        place = null;
        sinceLastPress.Restart();
    }
}
