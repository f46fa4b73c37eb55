using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Finds the clicks that were too short for Raylib, which only tells how the buttons stand at each look.</summary>
sealed class LostClicks : IDisposable
{
    /// <summary>Seconds after which both, Raylib and the screen, have told of a press if they ever will.</summary>
    const double Delay = .03;

    readonly ButtonWatch? watch = ButtonWatch.Open();
    readonly Stopwatch sinceLastPress = new();

    /// <summary>Where the pointer was at the look after the last press, which may have arrived before the way there.</summary>
    Vector2? place;

    /// <summary>Presses that happened, less those that Raylib has told of.</summary>
    int untold;

    /// <summary>Where a click was lost, if one was.</summary>
    public Vector2? Find(Vector2 position)
    {
        if (watch is null)
            return null;
        place ??= position;
        if (watch.TakePresses() is > 0 and var presses && Raylib.IsCursorOnScreen())
            Count(presses);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            Count(-1);
        if (!sinceLastPress.IsRunning || sinceLastPress.Elapsed.TotalSeconds < Delay)
            return null;
        sinceLastPress.Reset();
        var isLost = untold > 0;
        untold = 0;
        return isLost ? place : null;
    }

    public void Dispose() => watch?.Dispose();

    void Count(int presses)
    {
        untold += presses;
        place = null;
        sinceLastPress.Restart();
    }
}
