namespace Orvanta.Engine;

/// <summary>A choice of one text out of several. A click opens its list; a choice, a key or a press elsewhere closes it.</summary>
public sealed class Dropdown : Control, IPointerClick, ITyped
{
    readonly List<string> options = [];

    /// <summary>Raised when the options, the choice or the open state have changed.</summary>
    public event Action? Changed;

    public IReadOnlyList<string> Options => options;

    /// <summary>The index of the chosen option.</summary>
    public int Value { get; private set; }

    /// <summary>The chosen option; empty while there are none.</summary>
    public string Text => options.ElementAtOrDefault(Value) ?? "";

    public bool IsOpen { get; private set; }

    public void ClearOptions()
    {
        options.Clear();
        Choose(0);
    }

    public void AddOptions(IEnumerable<string> texts)
    {
        options.AddRange(texts);
        Changed?.Invoke();
    }

    public void Choose(int index)
    {
        Value = Math.Clamp(index, 0, Math.Max(0, options.Count - 1));
        Close();
        Changed?.Invoke();
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen || !CanReact)
        {
            Close();
            return;
        }
        // Holding the keyboard focus is how it learns of a press elsewhere.
        Engine.Input.GiveKeyboard(this);
        IsOpen = true;
        Changed?.Invoke();
    }

    void ITyped.OnTyped(char letter) { }

    void ITyped.OnKey(Key key) => Close();

    void ITyped.OnKeyboardLost()
    {
        IsOpen = false;
        Changed?.Invoke();
    }

    void Close()
    {
        if (IsOpen)
            Engine.Input.GiveKeyboard(null);
    }
}
