/*
 * Shows a legend with a row of caller-supplied buttons, each made to grow within the row. Showing
 * and hiding animate the menu over 100 units of vertical travel.
 */
using Orvanta.Core;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Game.Scripts.UI.Menus;

/// <summary>Lies below all menus of the example game, and slides in from above.</summary>
public sealed class ExampleMainMenu : Menu
{
    const float ANIMATIONS_DURATION = .2f;
    const float SlideDistance = 100;

    /// <summary>
    /// Read afresh at each call, so a slide is measured from where the rect is then: at 0, showing
    /// runs from 100 to 0 and hiding from 0 to 100.
    /// </summary>
    float Y => ((UIObject)Object).Rect.AnchoredPosition.Y;

    /// <param name="buttons">Whatever else the scene offers.</param>
    public UIObject Build(params UIObject[] buttons) => new MenuRoot(this)
    {
        PlainControls.Legend("Example game", "1 opens the navigation menu, Escape closes a menu")
            .Holding([new Row().Holding(buttons.Select(button => button.Grow()))]),
    };

    protected override Sequence ShowInternal() => CanvasGroup.AppearVertical(Y + SlideDistance, Y, ANIMATIONS_DURATION);

    protected override Sequence HideInternal() => CanvasGroup.DisappearVertical(Y, Y + SlideDistance, ANIMATIONS_DURATION);

    protected override void ShowInstantlyInternal() => CanvasGroup.Alpha = 1;

    protected override void HideInstantlyInternal() => CanvasGroup.Alpha = 0;
}
