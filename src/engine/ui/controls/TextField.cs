/*
 * Edits one line of text at a cursor, with a mark that covers either the whole text or nothing. A
 * click takes the keyboard; typed letters and pasted text then go through Write, which filters and
 * shortens them, and on to Replace, as do the deleting keys. Replace sets cursor and mark and
 * leaves the rest to the setter of Text, which raises ValueChanged. Writing ends in
 * OnKeyboardLost, which raises EditEnded.
 */
namespace Orvanta.Engine;

/// <summary>One line that the player writes.</summary>
public sealed class TextField : Control, IPointerClick, ITyped
{
    string text = "";

    public event Action<string>? ValueChanged;

    /// <summary>Writing has ended: by the enter key, or because something else was pressed.</summary>
    public event Action<string>? EditEnded;

    public int MaximumLength { get; init; } = 40;

    public bool IsWriting { get; private set; }

    /// <summary>The letters before the cursor.</summary>
    public int Cursor { get; private set; }

    /// <summary>The whole text is marked: what is written next takes its place.</summary>
    public bool IsMarked { get; private set; }

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            // A shorter text set from outside must not leave the cursor beyond its end, where
            // Remove and Insert would throw.
            Cursor = Math.Min(Cursor, text.Length);
            Repaint();
            ValueChanged?.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!CanReact)
            return;
        (IsWriting, IsMarked, Cursor) = (true, false, text.Length);
        Engine.Input.GiveKeyboard(this);
        Repaint();
    }

    public void OnTyped(char letter) => Write(letter.ToString());

    public void OnKey(Key key)
    {
        switch (key)
        {
            case Key.Enter or Key.Escape:
                // Only gives the keyboard away; the state is reset and EditEnded raised in
                // OnKeyboardLost.
                Engine.Input.GiveKeyboard(null);
                break;
            case Key.SelectAll:
                (IsMarked, Cursor) = (text != "", text.Length);
                Repaint();
                break;
            case Key.Copy when IsMarked:
                Engine.Application.CopyText?.Invoke(text);
                break;
            case Key.Cut when IsMarked:
                Engine.Application.CopyText?.Invoke(text);
                Replace(0, text.Length, "");
                break;
            case Key.Paste:
                Write(Engine.Application.PasteText?.Invoke() ?? "");
                break;
            // Has to stand before the cases for a single letter: marking puts the cursor at the
            // end, so Backspace would otherwise take just the last letter.
            case Key.Backspace or Key.Delete when IsMarked:
                Replace(0, text.Length, "");
                break;
            case Key.Backspace when Cursor > 0:
                Replace(Cursor - 1, 1, "");
                break;
            case Key.Delete when Cursor < text.Length:
                Replace(Cursor, 1, "");
                break;
            case Key.Left or Key.Right or Key.Home or Key.End:
                MoveCursor(key);
                break;
        }
    }

    public void OnKeyboardLost()
    {
        IsWriting = IsMarked = false;
        Repaint();
        EditEnded?.Invoke(text);
    }

    /// <summary>As much of it as there is room for. Half letters, line breaks and the like are left out.</summary>
    void Write(string written)
    {
        var (start, replaced) = IsMarked ? (0, text.Length) : (Cursor, 0);
        var letters = written.Where(letter => !char.IsControl(letter) && !char.IsSurrogate(letter));
        // With a maximum of 40 and 38 letters present, 2 more fit; if those 38 are marked they
        // make way, and 40 fit. A negative count takes nothing.
        var fitting = string.Concat(letters.Take(MaximumLength - text.Length + replaced));
        // When nothing usable is left, a marked text stays as it is.
        if (fitting != "")
            Replace(start, replaced, fitting);
    }

    /// <summary>
    /// Cursor and mark are set before Text, since its setter raises ValueChanged and handlers
    /// should find both up to date.
    /// </summary>
    void Replace(int start, int length, string by)
    {
        (IsMarked, Cursor) = (false, start + by.Length);
        // The setter of Text does nothing when the text comes out the same, as when a marked "a"
        // is replaced by "a", but the mark has still gone.
        Repaint();
        Text = text.Remove(start, length).Insert(start, by);
    }

    void MoveCursor(Key key)
    {
        // With the text marked, Left goes to its start; Right steps past the end, where marking
        // put the cursor, and is clamped back to it.
        var next = key switch { Key.Home => 0, Key.Left => IsMarked ? 0 : Cursor - 1, Key.Right => Cursor + 1, _ => text.Length };
        (IsMarked, Cursor) = (false, Math.Clamp(next, 0, text.Length));
        Repaint();
    }
}
