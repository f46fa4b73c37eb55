using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Opens Raylib's window where all of it is seen: on one monitor, between title bar and taskbar.</summary>
static unsafe class WindowOpening
{
    const ConfigFlags Flags = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;

    /// <param name="size">In pixels; null for the usual size, which follows the screen's scale.</param>
    public static void Run((int Width, int Height)? size)
    {
        if (OperatingSystem.IsWindows())
            OpenOnWindows(size);
        else if (OperatingSystem.IsLinux())
            OpenOnLinux(size);
        else
            Open(size ?? LaunchOptions.UsualSize, Flags);
        Raylib.SetWindowMinSize(ScreenRoom.LeastWidth, ScreenRoom.LeastHeight);
        ShowPlaceholder();
    }

    /// <summary>
    /// Windows cuts a new window that exceeds the screen, which Raylib doesn't notice. So this one opens small, and is shown in its place.
    /// </summary>
    static void OpenOnWindows((int Width, int Height)? size)
    {
        Open((ScreenRoom.LeastWidth, ScreenRoom.LeastHeight), Flags | ConfigFlags.HiddenWindow);
        var room = new ScreenRoom(WindowsScreen.FindRoom((nint)Raylib.GetWindowHandle()), Raylib.GetWindowScaleDPI().X);
        Move(room.Fit(size));
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    /// <summary>
    /// The window manager chooses a monitor, mostly the main one, and Raylib its middle. One that is split in two, Raylib takes for one.
    /// </summary>
    static void OpenOnLinux((int Width, int Height)? size)
    {
        var rooms = X11Screen.FindRooms();
        var place = rooms.FirstOrDefault().Fit(size);
        Open((place.Width, place.Height), Flags);
        if (rooms.Length < 2)
            return;
        var corner = Raylib.GetWindowPosition();
        var opened = place with { X = (int)corner.X, Y = (int)corner.Y };
        Move(rooms.MaxBy(room => Overlap(room.Area, opened)).Fit(size));
    }

    static int Overlap(Rectangle one, Rectangle other)
    {
        var shared = Rectangle.Intersect(one, other);
        return shared.Width * shared.Height;
    }

    static void Open((int Width, int Height) size, ConfigFlags flags)
    {
        Raylib.SetConfigFlags(flags);
        Raylib.SetTraceLogCallback(&StopWithoutOpenGl);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(size.Width, size.Height, "Kinetra");
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        if (!Raylib.IsWindowReady())
            throw new ObstacleException("There is no screen to open a window on: start the game on a desktop, or set DISPLAY.");
    }

    /// <summary>Raylib logs why it can't open a window, but then goes on as if it had one, and crashes.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void StopWithoutOpenGl(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        if (message.Split("Description: ") is not [_, var reason] || !reason.Contains("GL", StringComparison.Ordinal))
            return;
        LastWords.Say($"The game needs OpenGL 3.3: install or update the driver of your graphics card ({reason.TrimEnd('.')}).");
        Environment.Exit(1);
    }

    static void Move(Rectangle place)
    {
        Raylib.SetWindowPosition(place.X, place.Y);
        Raylib.SetWindowSize(place.Width, place.Height);
        // The first picture still has the size from before.
        ShowPlaceholder();
    }

    /// <summary>Something friendlier than black, until the first scene is ready.</summary>
    static void ShowPlaceholder()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new(0x4A, 0x35, 0x78));
        Raylib.EndDrawing();
    }
}
