namespace Orvanta.Engine;

/// <summary>Something plain to click on.</summary>
public sealed class Button : Control, IPointerClick
{
    public event Action? Clicked;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanReact)
            Clicked?.Invoke();
    }

    /// <summary>Clicks by hand, as the back key does with a menu's close button.</summary>
    public void Click() => Clicked?.Invoke();
}
