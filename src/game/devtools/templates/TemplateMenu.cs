using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A sample menu that comes and goes without an animation.</summary>
public abstract class TemplateMenu : Menu
{
    /// <summary>Opaque from the start, since nothing will fade it in.</summary>
    protected MenuRoot BuildRoot(params UIObject[] content)
    {
        var root = new MenuRoot(this).Holding(content);
        root.Get<CanvasGroup>()!.Alpha = 1;
        return root;
    }

    protected override Sequence ShowInternal() => Engine.Tweens.Sequence();

    protected override Sequence HideInternal() => Engine.Tweens.Sequence();

    protected override void ShowInstantlyInternal() { }

    protected override void HideInstantlyInternal() { }
}
