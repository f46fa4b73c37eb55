using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Tells the player why the game can't go on. A published copy for Windows that nobody listens to opens a box.</summary>
static partial class LastWords
{
    const uint ParentProcess = uint.MaxValue, ErrorIcon = 0x10;

    /// <summary>Lets a copy for Windows print to the terminal that it is started from; before anything is printed.</summary>
    public static void BorrowConsole()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(ParentProcess);
    }

    public static void Say(string message)
    {
        Console.Error.WriteLine(message);
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            _ = MessageBoxW(0, message, "Kinetra", ErrorIcon);
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(uint process);

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint window, string text, string caption, uint type);
}
