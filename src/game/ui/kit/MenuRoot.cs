using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>What every menu stands on: a picture of its own that fades as one. It bears the menu's name and waits switched off.</summary>
/// <remarks>
/// A menu's layout is one expression, which hands the parts that the menu works with to its own fields; see <see cref="LoadingPopup"/>.
/// </remarks>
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
        // In a canvas of its own, a backdrop is a plain color that needs no picture.
        if (child.Get<Canvas>() is null && (!fades || Children[0] is Backdrop))
            child.Add(new Canvas());
        if (!fades)
            child.Get<CanvasGroup>()?.Alpha = 0;
    }
}
