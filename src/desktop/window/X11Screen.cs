/*
 * Finds out, before there is a window, where one could stand on each monitor. Over a short-lived
 * connection of its own, it reads the scale from the X resources, the free area from the window
 * manager and the monitors from Xinerama, and then combines the three into one room for each
 * monitor. Unlike on Windows, no real frame can be measured, so a title bar's height is estimated
 * from the scale.
 */
using System.Drawing;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Asks X11 for the room that a window will have.</summary>
static unsafe partial class X11Screen
{
    /// <summary>The height of a title bar, and rather more, on a monitor that isn't scaled.</summary>
    const int TitleBar = 40;

    const float UsualDotsPerInch = 96;
    const nint CardinalType = 6;

    /// <summary>One for each monitor, beginning with the main one; none without X11.</summary>
    public static ScreenRoom[] FindRooms()
    {
        // A null name makes Xlib take the display from the DISPLAY variable.
        var display = XOpenDisplay(0);
        if (display == 0)
            return [];
        var scale = ReadScale(display);
        var free = FindFreeArea(display);
        // At scale 1.5, the title bar counts as 60 pixels. A monitor of 1920 x 1080 with 1920 x
        // 1040 free then leaves 1920 x 920, beginning at y = 60.
        var rooms = Array.ConvertAll(FindMonitors(display), monitor => new ScreenRoom(Clear(monitor, free, scale), scale));
        _ = XCloseDisplay(display);
        return rooms;
    }

    /// <summary>Leaves as much room below as for the title bar, since Raylib puts a new window into the middle.</summary>
    static Rectangle Clear(Rectangle monitor, Rectangle? free, float scale) => free is { } known
        ? Rectangle.Inflate(Rectangle.Intersect(monitor, known), 0, -(int)(TitleBar * scale))
        : monitor;

    /// <summary>
    /// A setting of 144 gives 1.5. Where it is missing, the null pointer becomes a null string,
    /// which doesn't parse, and the scale is 1. The invariant culture keeps a decimal point
    /// readable in any locale.
    /// </summary>
    static float ReadScale(nint display) =>
        float.TryParse(Marshal.PtrToStringUTF8(XGetDefault(display, "Xft", "dpi")), CultureInfo.InvariantCulture, out var dotsPerInch)
            ? dotsPerInch / UsualDotsPerInch
            : 1;

    static Rectangle[] FindMonitors(nint display)
    {
        var count = 0;
        // Loading the library first avoids the exception that the import would throw without it.
        // The query itself gives null when Xinerama isn't active; in both cases the whole X screen
        // counts as one monitor.
        var monitors = NativeLibrary.TryLoad("libXinerama.so.1", out _) ? XineramaQueryScreens(display, out count) : null;
        if (monitors == null)
            return [new Rectangle(0, 0, XDisplayWidth(display, 0), XDisplayHeight(display, 0))];
        var found = new Rectangle[count];
        for (var i = 0; i < count; i++)
            found[i] = new Rectangle(monitors[i].Left, monitors[i].Top, monitors[i].Width, monitors[i].Height);
        _ = XFree(monitors);
        return found;
    }

    /// <summary>What panels and docks leave of the desktop; null without a window manager, and so without title bars.</summary>
    static Rectangle? FindFreeArea(nint display)
    {
        // Because the atom is only looked up and not created, 0 means that nobody on this server
        // has ever used the name.
        if (XInternAtom(display, "_NET_WORKAREA", onlyIfExists: 1) is var name && name == 0)
            return null;
        // Reads four items from the start of the property, which is the area of the first virtual
        // desktop. If the property is missing or has another type, the count is 0 and the area
        // stays unknown.
        _ = XGetWindowProperty(
            display, XDefaultRootWindow(display), name, 0, 4, 0, CardinalType, out _, out _, out var count, out _, out var area);
        Rectangle? found = count == 4 ? new Rectangle((int)area[0], (int)area[1], (int)area[2], (int)area[3]) : null;
        _ = XFree(area);
        return found;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XDisplayWidth(nint display, int screen);

    [LibraryImport("libX11.so.6")]
    private static partial int XDisplayHeight(nint display, int screen);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XGetDefault(nint display, string program, string option);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint name, nint offset, nint length, int delete, nint type, out nint actualType, out int format,
        out nint count, out nint left, out nint* values);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(void* data);

    [LibraryImport("libXinerama.so.1")]
    private static partial MonitorInfo* XineramaQueryScreens(nint display, out int count);

    /// <summary>XineramaScreenInfo.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct MonitorInfo
    {
        public int Number;
        public short Left, Top, Width, Height;
    }
}
