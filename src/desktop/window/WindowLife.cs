using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Tells the game when the player turns to another window, and when this one is put away or taken up again.</summary>
sealed class WindowLife(GameEngine engine)
{
    bool hasFocus = Raylib.IsWindowFocused();

    public bool IsPaused { get; private set; }

    public void Follow()
    {
        if (Raylib.IsWindowFocused() != hasFocus)
            engine.SetFocus(hasFocus = !hasFocus);
        if (Raylib.IsWindowMinimized() != IsPaused)
            engine.SetPaused(IsPaused = !IsPaused);
    }
}
