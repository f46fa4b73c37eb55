using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Dims all that lies behind a menu, and closes the menu when it is pressed.</summary>
public sealed class Backdrop : UIObject
{
    /// <summary>Menus are moved a little where a screen has no notch; the backdrop has to cover it all the same.</summary>
    const float Excess = 400;

    /// <param name="strength">How dark it gets, 0 for a menu that speaks of what is seen behind it.</param>
    public Backdrop(string name = "Background", float strength = 1) : base(name)
    {
        Rect.FillParent(-Excess, -Excess, -Excess, -Excess);
        Add(new Veil { Color = GroundLook.Dim(strength) });
        Add(new CanvasGroup());
        Add(new Button());
    }
}
