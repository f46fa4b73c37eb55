using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>What every menu stands on: a picture of its own that fades as one. It bears the menu's name and waits switched off.</summary>
/// <example>
/// A menu's layout is one expression. It hands the parts that the menu works with to the menu's own fields:
/// <code>
/// partial class ErrorPopup
/// {
///     public UIObject Build() => new MenuRoot(this)
///     {
///         new Backdrop(),
///         new Popup(new TitleBar("UI_ERROR").As(out closeButton))
///         {
///             Text.Body().As(out messageLabel),
///             new ActionButton("AcceptButton", "UI_ACCEPT").As(out acceptButton),
///         },
///     };
/// }
/// </code>
/// </example>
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
