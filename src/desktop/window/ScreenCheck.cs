using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Finds out whether a window can be opened: without a screen, Raylib would end the process with no word.</summary>
static unsafe class ScreenCheck
{
    const string Advice = "There is no screen to play on: start the game on a desktop, or point DISPLAY to one.";

    public static void Run()
    {
        if (!OperatingSystem.IsLinux())
            return;
        if (!NativeLibrary.TryLoad("libX11.so.6", out var library))
            throw new ObstacleException(Advice);
        var open = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "XOpenDisplay");
        var close = (delegate* unmanaged<nint, int>)NativeLibrary.GetExport(library, "XCloseDisplay");
        var screen = open(null);
        if (screen == 0)
            throw new ObstacleException(Advice);
        _ = close(screen);
    }
}
