using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>What every menu stands on: a picture of its own that fades as one. It bears the menu's name and waits switched off.</summary>
public sealed class MenuRoot : UIObject
{
    /// <param name="fades">False for a menu that moves its parts by itself.</param>
    public MenuRoot(Menu menu, bool fades = true) : base(menu.GetType().Name, Anchors.Fill)
    {
        Add(new Canvas());
        Add(new CanvasGroup { Alpha = fades ? 0 : 1 });
        Add(menu);
        IsActive = false;
    }
}
