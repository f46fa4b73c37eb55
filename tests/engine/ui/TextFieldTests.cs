/*
 * Tests typing, editing keys and the clipboard of a text field as a player would use them, through
 * the input of a running game. The constructor clicks into the field and writes nine letters, so
 * each case begins in writing mode with the cursor at the end. A closing "!" then shows where the
 * cursor stands and whether something was selected.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public sealed class TextFieldTests : IDisposable
{
    readonly TestGame game = new();
    readonly TextField field = new() { MaximumLength = 12 };
    string clipboard = "";

    public TextFieldTests()
    {
        (game.Engine.Application.CopyText, game.Engine.Application.PasteText) = (text => clipboard = text, () => clipboard);
        // The field starts to write by being clicked, so the click has to come before the first
        // letters.
        game.AddCanvas().Add(new UIObject("Field", Anchors.TopLeft, new Vector2(100, 60)) { new Image(), field });
        game.Step();
        game.Engine.Input.PointerDown(new Vector2(30, 20));
        game.Engine.Input.PointerUp(new Vector2(30, 20));
        Write("High Noon");
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Clipboard and text afterwards, then the keys. Left on a selection goes to its start without
    /// deleting, and copying or cutting without a selection leaves clipboard and text alone.
    /// </summary>
    [Theory]
    [InlineData("", "High Noon!", Key.Left, Key.End)]
    [InlineData("", "High Noo!", Key.Backspace)]
    [InlineData("", "!", Key.SelectAll)]
    [InlineData("", "!", Key.SelectAll, Key.Delete)]
    [InlineData("", "!High Noon", Key.SelectAll, Key.Left)]
    [InlineData("High Noon", "High Noon!", Key.SelectAll, Key.Copy, Key.End)]
    [InlineData("High Noon", "!", Key.SelectAll, Key.Cut)]
    [InlineData("", "High Noon!", Key.Copy, Key.Cut)]
    public void A_text_is_edited_with_the_keys_of_any_text_field(string copied, string text, params Key[] keys)
    {
        Press(keys);
        Write("!");

        Assert.Equal((copied, text), (clipboard, field.Text));
    }

    /// <summary>
    /// Backspace leaves eight letters, so four of the twelve are free. Line breaks and the emoji
    /// are dropped before the limit is applied: otherwise they would use up the room and "c" would
    /// be lost.
    /// </summary>
    [Theory]
    [InlineData("Moon", "High NooMoon")]
    [InlineData("a\r\nb😀c", "High Nooabc")]
    [InlineData("Moonshine", "High NooMoon")]
    [InlineData("", "High Noo")]
    public void Pasting_takes_what_fits_into_one_line(string copied, string text)
    {
        clipboard = copied;

        Press(Key.Backspace, Key.Paste);

        Assert.Equal((text, text.Length), (field.Text, field.Cursor));
    }

    [Fact]
    public void A_key_that_ends_the_writing_does_nothing_else()
    {
        var heard = new List<Key>();
        field.Object.Add(new Eavesdropper(heard));

        // The field uses up this Escape, so the listener must not find it. The second one comes
        // when nothing is being written and is heard.
        Press(Key.Escape);
        Assert.False(field.IsWriting);
        Press(Key.Escape);

        Assert.Equal(Key.Escape, Assert.Single(heard));
        Assert.Equal("High Noon", field.Text);
    }

    void Write(string text)
    {
        foreach (var letter in text)
            game.Engine.Input.Type(letter);
        game.Step();
    }

    /// <summary>
    /// The keys go down within a single frame and must take effect in the order given.
    /// </summary>
    void Press(params Key[] keys)
    {
        foreach (var key in keys)
            game.Engine.Input.KeyDown(key);
        game.Step();
    }

    sealed class Eavesdropper(List<Key> heard) : Component, IUpdated
    {
        public void Update(float delta) => heard.AddRange(Enum.GetValues<Key>().Where(Engine.Input.IsKeyDown));
    }
}
