namespace Orvanta.Engine;

/// <summary>Something that is on or off, and changes when it is clicked.</summary>
public sealed class Toggle : Control, IPointerClick
{
    bool isOn;

    public event Action<bool>? ValueChanged;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetWithoutNotice(value);
            ValueChanged?.Invoke(value);
        }
    }

    public void SetWithoutNotice(bool value)
    {
        isOn = value;
        Repaint();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanReact)
            IsOn = !IsOn;
    }
}
