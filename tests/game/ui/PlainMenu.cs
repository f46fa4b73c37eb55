/*
 * Gives tests a minimal menu that fades in and out over 0.2 seconds, or switches its object on and
 * off when shown or hidden instantly.
 */
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

/// <summary>A menu with a title and nothing to do.</summary>
sealed class PlainMenu : Menu
{
    public static PlainMenu Make(string name)
    {
        var menu = new PlainMenu();
        // Built only for its effect: it puts the menu on an object, which the next line needs.
        _ = new MenuRoot(menu) { new Backdrop(), new Popup(new TitleBar(name)) { Text.Body(name) } };
        menu.Object.Name = name;
        return menu;
    }

    protected override void InitializeInternal() => closeButton = Object.Find("CloseButton")!.Get<Button>();

    protected override Sequence ShowInternal() => CanvasGroup.FadeIn(.2f);

    protected override Sequence HideInternal() => CanvasGroup.FadeOut(.2f);

    protected override void ShowInstantlyInternal() => Object.IsActive = true;

    protected override void HideInstantlyInternal() => Object.IsActive = false;
}
