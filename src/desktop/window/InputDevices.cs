using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Passes mouse and keyboard on to the game.</summary>
sealed class InputDevices : IDisposable
{
    static readonly Dictionary<KeyboardKey, Key> keys = new()
    {
        [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Enter] = Key.Enter,
        [KeyboardKey.KpEnter] = Key.Enter,
        [KeyboardKey.Backspace] = Key.Backspace,
        [KeyboardKey.Delete] = Key.Delete,
        [KeyboardKey.Left] = Key.Left,
        [KeyboardKey.Right] = Key.Right,
        [KeyboardKey.Home] = Key.Home,
        [KeyboardKey.End] = Key.End,
        [KeyboardKey.Space] = Key.Space,
        [KeyboardKey.A] = Key.A,
        [KeyboardKey.D] = Key.D,
        [KeyboardKey.One] = Key.One,
        [KeyboardKey.Two] = Key.Two,
        [KeyboardKey.Three] = Key.Three,
        [KeyboardKey.F1] = Key.F1,
    };

    readonly FilteredInputModule input;
    readonly ButtonWatch? watch = ButtonWatch.Open();
    readonly LostClicks lostLeft, lostMiddle, lostRight;
    Vector2 position;

    public InputDevices(FilteredInputModule input)
    {
        this.input = input;
        lostLeft = new LostClicks(watch, PointerButton.Left, MouseButton.Left);
        lostMiddle = new LostClicks(watch, PointerButton.Middle, MouseButton.Middle);
        lostRight = new LostClicks(watch, PointerButton.Right, MouseButton.Right);
    }

    /// <summary>Forwards the input of Raylib's last poll.</summary>
    public void Read()
    {
        ReadMouse();
        ReadKeys();
        while (Raylib.GetCharPressed() is var letter and not 0)
            if (letter <= char.MaxValue)
                input.Type((char)letter);
    }

    public void Dispose() => watch?.Dispose();

    /// <summary>Other keys don't repeat: a held Escape would close one menu after the other.</summary>
    static bool EditsText(Key key) => key is Key.Backspace or Key.Delete or Key.Left or Key.Right;

    /// <summary>A key that is pressed and released between two polls only shows in Raylib's key queue.</summary>
    void ReadKeys()
    {
        while (Raylib.GetKeyPressed() is var pressed and not 0)
            if (keys.TryGetValue((KeyboardKey)pressed, out var key))
                input.KeyDown(key);
        foreach (var (held, key) in keys)
            if (EditsText(key) && Raylib.IsKeyPressedRepeat(held))
                input.KeyDown(key);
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
            input.Wheel(position, steps);
    }
}
