using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>
/// Hears that the user logs off from Windows, or shuts it down. Programs with a window get no signal then: their windows are told, and
/// when all have answered, the program is ended. So a hidden window, with a thread that has time to wait, gives the game time to save.
/// </summary>
static unsafe partial class SessionEnd
{
    const int WindowProcedure = -4, EndSession = 0x16, MessageSize = 48;

    static Action? prepare;

    /// <param name="onEnd">Called on another thread. Windows waits until it returns, but only for some seconds.</param>
    public static void Watch(Action onEnd)
    {
        if (!OperatingSystem.IsWindows())
            return;
        prepare = onEnd;
        new Thread(Listen) { IsBackground = true }.Start();
    }

    static void Listen()
    {
        var window = CreateWindowExW(0, "STATIC", "Kinetra", 0, 0, 0, 0, 0, 0, 0, 0, 0);
        _ = SetWindowLongPtrW(window, WindowProcedure, &Answer);
        var message = stackalloc byte[MessageSize];
        while (GetMessageW(message, 0, 0, 0) > 0) { }
    }

    [UnmanagedCallersOnly]
    static nint Answer(nint window, uint message, nint isCertain, nint reason)
    {
        if (message == EndSession && isCertain != 0)
            prepare!();
        return DefWindowProcW(window, message, isCertain, reason);
    }

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial nint CreateWindowExW(
        uint extendedStyle, string kind, string title, uint style, int x, int y, int width, int height, nint parent, nint menu, nint module,
        nint data);

    [LibraryImport("user32.dll")]
    private static partial nint SetWindowLongPtrW(nint window, int what, delegate* unmanaged<nint, uint, nint, nint, nint> value);

    [LibraryImport("user32.dll")]
    private static partial int GetMessageW(byte* message, nint window, uint first, uint last);

    [LibraryImport("user32.dll")]
    private static partial nint DefWindowProcW(nint window, uint message, nint first, nint second);
}
