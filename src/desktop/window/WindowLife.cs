using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Reports changes of the window's focus and minimized state to the engine.</summary>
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
