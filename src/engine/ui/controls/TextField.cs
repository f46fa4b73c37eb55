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

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            Cursor = Math.Min(Cursor, text.Length);
            Repaint();
            ValueChanged?.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!CanReact)
            return;
        IsWriting = true;
        Cursor = text.Length;
        Engine.Input.GiveKeyboard(this);
        Repaint();
    }

    public void OnTyped(char letter)
    {
        if (char.IsControl(letter) || text.Length >= MaximumLength)
            return;
        var at = Cursor++;
        Text = text.Insert(at, letter.ToString());
    }

    public void OnKey(Key key)
    {
        switch (key)
        {
            case Key.Enter or Key.Escape:
                Engine.Input.GiveKeyboard(null);
                break;
            case Key.Backspace when Cursor > 0:
                Cursor--;
                Text = text.Remove(Cursor, 1);
                break;
            case Key.Delete when Cursor < text.Length:
                Text = text.Remove(Cursor, 1);
                break;
            case Key.Left or Key.Right or Key.Home or Key.End:
                MoveCursor(key);
                break;
        }
    }

    public void OnKeyboardLost()
    {
        IsWriting = false;
        Repaint();
        EditEnded?.Invoke(text);
    }

    void MoveCursor(Key key)
    {
        var next = key switch { Key.Left => Cursor - 1, Key.Right => Cursor + 1, Key.Home => 0, _ => text.Length };
        Cursor = Math.Clamp(next, 0, text.Length);
        Repaint();
    }
}
