/*
 * Counts mouse presses from raw events, which arrive over an X connection of its own and so don't
 * disturb the queue that Raylib reads. Connect makes sure that the libraries and the extension are
 * there before the constructor reads the button mapping and subscribes. After that, Poll has to be
 * called regularly to empty the queue, and Dispose ends the subscription by closing the
 * connection.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Hears of presses through XInput 2 raw events.</summary>
sealed unsafe partial class XInputWatch : ButtonWatch
{
    const int MasterDevices = 1, RawButtonPress = 15, GenericEvent = 35;

    readonly nint display;

    /// <summary>For each physical button, what the X11 pointer mapping makes of it: 1 is left, 2 middle, 3 right.</summary>
    readonly byte[] mapping;

    XInputWatch(nint display)
    {
        this.display = display;
        var meanings = stackalloc byte[byte.MaxValue];
        // The call returns how many buttons the pointer has, which cuts the array to the entries
        // that were filled.
        mapping = new Span<byte>(meanings, XGetPointerMapping(display, meanings, byte.MaxValue)).ToArray();

        // One bit for each event number: 15 / 8 = 1 and 15 % 8 = 7, so the mask takes two bytes,
        // and the highest bit of the second is set.
        var events = stackalloc byte[RawButtonPress / 8 + 1];
        events[RawButtonPress / 8] = 1 << (RawButtonPress % 8);
        var mask = new EventMask { Device = MasterDevices, Length = RawButtonPress / 8 + 1, Events = events };
        // Raw events are delivered to root windows only, so a subscription on the game's window
        // would hear nothing.
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
    }

    /// <summary>Null unless X11 with XInput 2 is available.</summary>
    public static XInputWatch? Connect()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out _) || !NativeLibrary.TryLoad("libXi.so.6", out _))
            return null;
        var display = XOpenDisplay(0);
        if (display == 0)
            return null;
        int major = 2, minor = 0;
        // XInput 2 wants to be told the client's version before any other request; 0 is success.
        // From here on, the new instance owns the connection, while a failure closes it below.
        if (XQueryExtension(display, "XInputExtension", out _, out _, out _) != 0 && XIQueryVersion(display, ref major, ref minor) == 0)
            return new XInputWatch(display);
        _ = XCloseDisplay(display);
        return null;
    }

    public override void Poll()
    {
        // XNextEvent would block on an empty queue, so it is called only while something is
        // pending.
        while (XPending(display) > 0)
        {
            Event happened;
            _ = XNextEvent(display, &happened);
            // The details of a raw event must be fetched separately. Where that fails there is
            // nothing to free, so skipping the release below is right.
            if (happened.Kind != GenericEvent || XGetEventData(display, &happened) == 0)
                continue;
            // The events come from the whole screen.
            if (happened.Data->Kind == RawButtonPress && Raylib.IsCursorOnScreen()
                && mapping.ElementAtOrDefault(happened.Data->Button - 1) is >= 1 and <= 3 and var meant)
                Count((PointerButton)(meant - 1));
            // Releases what XGetEventData allocated, whether or not the press counted. With the
            // left-handed mapping 3, 2, 1, physical button 1 means 3 and is counted as value 2; a
            // wheel step, usually button 4, maps outside 1 to 3 and is ignored.
            XFreeEventData(display, &happened);
        }
    }

    public override void Dispose() => _ = XCloseDisplay(display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetPointerMapping(nint display, byte* meanings, int length);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, Event* happened);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, Event* happened);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, Event* happened);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Events;
    }

    /// <summary>XEvent, read as an XGenericEventCookie.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)]
        public int Kind;

        /// <summary>
        /// This offset, like those in ButtonEvent, holds where pointers and C longs take 8 bytes.
        /// </summary>
        [FieldOffset(48)]
        public ButtonEvent* Data;
    }

    /// <summary>
    /// The beginning of an XIRawEvent, of which only the two fields that Poll needs are declared.
    /// </summary>
    [StructLayout(LayoutKind.Explicit)]
    struct ButtonEvent
    {
        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(56)]
        public int Button;
    }
}
