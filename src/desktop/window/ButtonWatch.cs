namespace Orvanta.Kinetra.Desktop;

/// <summary>Counts the presses of the mouse buttons over the window, even those that Raylib misses because they are too short.</summary>
abstract class ButtonWatch : IDisposable
{
    readonly int[] presses = new int[Enum.GetValues<PointerButton>().Length];

    /// <summary>Null where the system doesn't tell.</summary>
    public static ButtonWatch? Open() => OperatingSystem.IsWindows() ? new MessageWatch() : XInputWatch.Connect();

    /// <summary>Counts what has happened since the last call. Follows Raylib's own poll.</summary>
    public abstract void Poll();

    /// <summary>The number of the button's presses that have been polled since the last call.</summary>
    public int TakePresses(PointerButton button)
    {
        var taken = presses[(int)button];
        presses[(int)button] = 0;
        return taken;
    }

    public abstract void Dispose();

    protected void Count(PointerButton button) => presses[(int)button]++;
}
