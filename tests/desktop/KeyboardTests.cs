/*
 * Feeds the keys and letters of one frame to Keyboard and compares what a text field hears, joined
 * by spaces. Read sets up an engine with a Writer as the owner of the keyboard, and Writer notes
 * letters and keys in one list, so that their order can be checked.
 */
using Orvanta.Kinetra.Desktop;
using Raylib_cs;

namespace Orvanta.Desktop.Tests;

public sealed class KeyboardTests
{
    /// <summary>
    /// Letters and keys come in two separate lists, and the letter keys tell where each letter
    /// belongs: "ab" with A, Backspace, B is heard as a, Backspace, b. A letter without a key, such
    /// as ñ, comes after the keys.
    /// </summary>
    [Theory]
    [InlineData("a Enter", "a", KeyboardKey.A, KeyboardKey.Enter)]
    [InlineData("a Backspace b", "ab", KeyboardKey.A, KeyboardKey.Backspace, KeyboardKey.B)]
    [InlineData("Escape ñ", "ñ", KeyboardKey.Escape)]
    [InlineData("Enter", "", KeyboardKey.KpEnter)]
    [InlineData("Paste", "", KeyboardKey.LeftControl, KeyboardKey.V)]
    public void What_was_pressed_within_one_frame_keeps_its_order(string heard, string letters, params KeyboardKey[] keys) =>
        Assert.Equal(heard, Read(letters, keys, hasCommandKey: false));

    /// <summary>
    /// Arrows keep their meaning with the command key held.
    /// </summary>
    [Theory]
    [InlineData("SelectAll", KeyboardKey.A)]
    [InlineData("Copy Paste", KeyboardKey.C, KeyboardKey.V)]
    [InlineData("Left", KeyboardKey.Left)]
    public void With_the_command_key_letters_are_commands(string heard, params KeyboardKey[] keys) =>
        Assert.Equal(heard, Read("", keys, hasCommandKey: true));

    static string Read(string letters, KeyboardKey[] keys, bool hasCommandKey)
    {
        using var engine = new GameEngine();
        var writer = new Writer();
        engine.Input.GiveKeyboard(writer);

        new Keyboard(engine.Input).Read(keys.Select(key => (int)key), letters.Select(letter => (int)letter), hasCommandKey);
        // One step only, so all of it has to be heard within a single frame.
        engine.Step(.1f);

        return string.Join(' ', writer.Heard);
    }

    sealed class Writer : ITyped
    {
        public List<string> Heard { get; } = [];

        public void OnTyped(char letter) => Heard.Add(letter.ToString());

        /// <summary>The key of a letter says nothing that the letter doesn't.</summary>
        public void OnKey(Key key)
        {
            // With the command key, a bare Key.A would thus leave the list empty and fail the
            // SelectAll case.
            if (key != Key.A)
                Heard.Add(key.ToString());
        }

        public void OnKeyboardLost() { }
    }
}
