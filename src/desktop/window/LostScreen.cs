using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Hears that the X server has gone, as it does when the user logs off from Linux. Xlib ends the program right after that.</summary>
static unsafe partial class LostScreen
{
    /// <summary>A disk that hangs must not keep the program.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(5);

    static Action? prepare;

    /// <param name="onLost">Called on another thread, while the one that has met the loss waits.</param>
    public static void Watch(Action onLost)
    {
        if (!OperatingSystem.IsLinux())
            return;
        prepare = onLost;
        _ = XSetIOErrorHandler(&Answer);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Answer(nint display)
    {
        Task.Run(prepare!).Wait(patience);
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
