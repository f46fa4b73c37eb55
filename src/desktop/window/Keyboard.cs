using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Translates the keyboard for the game.</summary>
sealed class Keyboard(FilteredInputModule input)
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

    static readonly Dictionary<KeyboardKey, Key> commands = new()
    {
        [KeyboardKey.A] = Key.SelectAll,
        [KeyboardKey.C] = Key.Copy,
        [KeyboardKey.X] = Key.Cut,
        [KeyboardKey.V] = Key.Paste,
    };

    /// <summary>Ctrl, or what other desktops have in its place.</summary>
    public static KeyboardKey[] CommandKeys { get; } =
        [KeyboardKey.LeftControl, KeyboardKey.RightControl, KeyboardKey.LeftSuper, KeyboardKey.RightSuper];

    /// <summary>Keys and letters arrive apart. Each key that writes stands for one letter, which gives both their order back.</summary>
    /// <param name="pressed">Raylib's keys.</param>
    /// <param name="typed">Code points.</param>
    /// <param name="hasCommandKey">One is held. It may also have come and gone within the frame. No letters are typed with it.</param>
    public void Read(IEnumerable<int> pressed, IEnumerable<int> typed, bool hasCommandKey)
    {
        var letters = new Queue<int>(typed);
        foreach (var key in pressed.Select(each => (KeyboardKey)each))
        {
            hasCommandKey |= CommandKeys.Contains(key);
            if (hasCommandKey && commands.TryGetValue(key, out var known) || keys.TryGetValue(key, out known))
                input.KeyDown(known);
            if (!hasCommandKey && Writes(key) && letters.TryDequeue(out var letter))
                Type(letter);
        }
        foreach (var letter in letters)
            Type(letter);
    }

    /// <summary>Other keys don't repeat: a held Escape would close one menu after the other.</summary>
    public void Repeat(Func<KeyboardKey, bool> isRepeated)
    {
        foreach (var (held, key) in keys)
            if (key is Key.Backspace or Key.Delete or Key.Left or Key.Right && isRepeated(held))
                input.KeyDown(key);
    }

    void Type(int letter)
    {
        if (letter <= char.MaxValue)
            input.Type((char)letter);
    }

    static bool Writes(KeyboardKey key) =>
        key is >= KeyboardKey.Space and <= KeyboardKey.Grave or >= KeyboardKey.Kp0 and <= KeyboardKey.KpEqual and not KeyboardKey.KpEnter;
}
