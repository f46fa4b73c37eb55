/*
 * Counts mouse presses by hooking the message queue of the thread that creates the watch. Windows
 * calls the static callback as that thread fetches a message, and the callback passes the
 * message's kind to the instance held in a static field, which counts the three button-down kinds.
 * So one watch at a time can hear, and it must be created on the thread that polls.
 */
using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Hears of presses through the messages that Windows hands to this thread while Raylib polls.</summary>
sealed unsafe partial class MessageWatch : ButtonWatch
{
    const int OnGetMessage = 3, Removed = 1;
    const int LeftDown = 0x201, RightDown = 0x204, MiddleDown = 0x207;

    static MessageWatch? open;

    readonly nint hook;

    public MessageWatch()
    {
        // Set before the hook exists, so that the callback finds its instance from the first
        // message on.
        open = this;
        hook = SetWindowsHookExW(OnGetMessage, &Hear, 0, GetCurrentThreadId());
    }

    public override void Poll() { }

    public override void Dispose()
    {
        _ = UnhookWindowsHookEx(hook);
        open = null;
    }

    /// <summary>A message that is only looked at comes again.</summary>
    [UnmanagedCallersOnly]
    static nint Hear(int code, nint removal, Message* message)
    {
        // Windows asks that a negative code be passed on without being handled.
        if (code >= 0 && removal == Removed)
            open?.Hear(message->Kind);
        return CallNextHookEx(0, code, removal, message);
    }

    void Hear(int kind)
    {
        switch (kind)
        {
            case LeftDown:
                Count(PointerButton.Left);
                break;
            case MiddleDown:
                Count(PointerButton.Middle);
                break;
            case RightDown:
                Count(PointerButton.Right);
                break;
        }
    }

    [LibraryImport("user32.dll")]
    private static partial nint SetWindowsHookExW(int kind, delegate* unmanaged<int, nint, Message*, nint> hook, nint module, uint thread);

    [LibraryImport("user32.dll")]
    private static partial int UnhookWindowsHookEx(nint hook);

    [LibraryImport("user32.dll")]
    private static partial nint CallNextHookEx(nint hook, int code, nint removal, Message* message);

    [LibraryImport("kernel32.dll")]
    private static partial uint GetCurrentThreadId();

    /// <summary>The beginning of a MSG.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Message
    {
        public nint Window;
        public int Kind;
    }
}
