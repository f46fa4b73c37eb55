using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Checks that a window can be opened: without a display, Raylib would exit the process silently.</summary>
static unsafe class ScreenCheck
{
    /// <exception cref="ObstacleException">There is no X display, or it has no OpenGL.</exception>
    public static void Run()
    {
        if (!OperatingSystem.IsLinux())
            return;
        if (!NativeLibrary.TryLoad("libX11.so.6", out var x11))
            throw NoScreen();
        var open = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(x11, "XOpenDisplay");

        // The connection stays open, because Xvfb resets when its last client disconnects.
        var screen = open(null);
        if (screen == 0)
            throw NoScreen();
        if (!CanDraw(screen))
            throw new ObstacleException("This screen has no OpenGL: install a graphics driver, on Debian the package libgl1-mesa-dri.");
    }

    static bool CanDraw(nint screen)
    {
        int error, firstEvent;
        return NativeLibrary.TryLoad("libGL.so.1", out var gl)
            && NativeLibrary.TryGetExport(gl, "glXQueryExtension", out var query)
            && ((delegate* unmanaged<nint, int*, int*, int>)query)(screen, &error, &firstEvent) != 0;
    }

    static ObstacleException NoScreen() => new("There is no screen to play on: start the game on a desktop, or point DISPLAY to one.");
}
