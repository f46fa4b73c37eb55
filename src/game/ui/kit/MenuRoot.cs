using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>What every menu stands on: a picture of its own that fades as one. It bears the menu's name and waits switched off.</summary>
/// <example>
/// A menu's layout is one expression. It hands the parts that the menu works with to the menu's own fields:
/// <code>
/// partial class ErrorPopup
/// {
///     public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
///     {
///         new Backdrop(),
///         new Popup(new TitleBar("UI_ERROR"))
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
    readonly bool fades;

    /// <param name="animation">Moves the backdrop and the sheet each by itself; without it the menu fades as a whole.</param>
    public MenuRoot(Menu menu, MenuAnimation? animation = null) : base(menu.GetType().Name, Anchors.Fill)
    {
        fades = animation is null;
        Add(new Canvas());
        Add(new CanvasGroup { Alpha = fades ? 0 : 1 });
        Add(menu);
        if (animation is not null)
            Add(animation);
        IsActive = false;
    }

    public override void Add(SceneObject child)
    {
        base.Add(child);
        if (fades)
            return;
        child.Add(new Canvas());
        child.Get<CanvasGroup>()?.Alpha = 0;
    }
}
