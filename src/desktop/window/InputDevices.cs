using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Passes mouse and keyboard on to the game.</summary>
sealed class InputDevices : IDisposable
{
    /// <summary>Points by which a step of the wheel scrolls a list in the usual window.</summary>
    const float PointsPerStep = 70;

    readonly FilteredInputModule input;
    readonly Keyboard keyboard;
    readonly ButtonWatch? watch = ButtonWatch.Open();
    readonly LostClicks lostLeft, lostMiddle, lostRight;
    readonly List<int> pressed = [], typed = [];
    Vector2 position;

    public InputDevices(FilteredInputModule input)
    {
        this.input = input;
        keyboard = new Keyboard(input);
        lostLeft = new LostClicks(watch, PointerButton.Left, MouseButton.Left);
        lostMiddle = new LostClicks(watch, PointerButton.Middle, MouseButton.Middle);
        lostRight = new LostClicks(watch, PointerButton.Right, MouseButton.Right);
    }

    /// <summary>Forwards the input of Raylib's last poll.</summary>
    public void Read()
    {
        ReadMouse();
        Fetch(pressed, Raylib.GetKeyPressed);
        Fetch(typed, Raylib.GetCharPressed);
        if (pressed.Count + typed.Count > 0)
            keyboard.Read(pressed, typed, Keyboard.CommandKeys.Any(key => Raylib.IsKeyDown(key)));
        keyboard.Repeat(key => Raylib.IsKeyPressedRepeat(key));
    }

    public void Dispose() => watch?.Dispose();

    /// <summary>
    /// A Mac's trackpad reports the way of the fingers in whole points, which GLFW divides by ten: a list would run far ahead of them.
    /// The steps of a wheel are odd fractions there, and stay.
    /// </summary>
    internal static float StepsOnMac(float reported)
    {
        var points = MathF.Round(reported * 10);
        return reported == points / 10 ? points / PointsPerStep : reported;
    }

    /// <summary>All that Raylib's poll has queued.</summary>
    static void Fetch(List<int> all, Func<int> next)
    {
        all.Clear();
        while (next() is var one and not 0)
            all.Add(one);
    }

    void ReadMouse()
    {
        var before = position;
        position = Raylib.GetMousePosition() * GameWindow.PixelsPerUnit;
        if (position != before)
            input.PointerMove(position);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            input.PointerDown(position);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            input.PointerUp(position);
        watch?.Poll();
        if (lostMiddle.Find(position) is not null || Raylib.IsMouseButtonReleased(MouseButton.Middle))
            input.ButtonUp(PointerButton.Middle);
        if (lostRight.Find(position) is not null || Raylib.IsMouseButtonReleased(MouseButton.Right))
            input.ButtonUp(PointerButton.Right);
        if (lostLeft.Find(position) is { } place)
        {
            input.PointerDown(place);
            input.PointerUp(place);
        }
        if (Raylib.GetMouseWheelMove() is var steps and not 0)
            input.Wheel(position, OperatingSystem.IsMacOS() ? StepsOnMac(steps) : steps);
    }
}
