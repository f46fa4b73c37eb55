/*
 * Works out where the inside of an existing window may lie so that its frame still fits beside the
 * taskbar. It takes the free area of the monitor that the window is on or nearest to, and moves
 * each edge inwards by the thickness of the window's own frame there.
 */
using System.Drawing;
using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Asks Windows for the room that a window has.</summary>
static unsafe partial class WindowsScreen
{
    const uint NearestMonitor = 2;

    /// <param name="window">May be hidden; its monitor is the one that counts.</param>
    public static Rectangle FindRoom(nint window)
    {
        // Windows fills the struct only if Size holds its length beforehand.
        var monitor = new MonitorInfo { Size = sizeof(MonitorInfo) };
        _ = GetMonitorInfoW(MonitorFromWindow(window, NearestMonitor), &monitor);
        var own = new WindowInfo { Size = sizeof(WindowInfo) };
        _ = GetWindowInfo(window, &own);
        // A free area of 0, 0, 1920, 1040 and a frame of 31 above and 8 elsewhere give 8, 31,
        // 1912, 1032: on the right and at the bottom, the differences are negative.
        return Rectangle.FromLTRB(
            monitor.Free.Left + own.Inside.Left - own.Outside.Left,
            monitor.Free.Top + own.Inside.Top - own.Outside.Top,
            monitor.Free.Right + own.Inside.Right - own.Outside.Right,
            monitor.Free.Bottom + own.Inside.Bottom - own.Outside.Bottom);
    }

    [LibraryImport("user32.dll")]
    private static partial nint MonitorFromWindow(nint window, uint otherwise);

    [LibraryImport("user32.dll")]
    private static partial int GetMonitorInfoW(nint monitor, MonitorInfo* info);

    [LibraryImport("user32.dll")]
    private static partial int GetWindowInfo(nint window, WindowInfo* info);

    struct Edges
    {
        public int Left, Top, Right, Bottom;
    }

    /// <summary>MONITORINFO.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct MonitorInfo
    {
        public int Size;
        public Edges Whole, Free;
        public int Flags;
    }

    /// <summary>WINDOWINFO.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 60)]
    struct WindowInfo
    {
        public int Size;
        public Edges Outside, Inside;
    }
}
