/*
 * Offers two buttons that ask the example's UI system to show the prize or sales menu. Build
 * creates the buttons and keeps them in fields, the subscription hooks attach the click handlers
 * to them, and the handlers go through the injected UI system. Build therefore has to run before
 * the events are subscribed.
 */
using Orvanta.Core;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.UI.Menus;

/// <summary>Leads to the sample menus for prizes and sales.</summary>
public sealed class ExampleNavigationMenu : Menu
{
    const float ANIMATIONS_DURATION = .2f;

    ButtonBase _gachaButton = null!;
    ButtonBase _salesButton = null!;
    ExampleUISystem? _uiSystem;

    /// <summary>
    /// Under another kind of UISystem the cast gives null, and the clicks then do nothing instead
    /// of throwing.
    /// </summary>
    [Inject]
    public void InjectDependencies(UISystem uiSystem) => _uiSystem = uiSystem as ExampleUISystem;

    public UIObject Build() => new MenuRoot(this)
    {
        new Popup(new TitleBar(icon: "clapper").Saying("Navigation").As(out closeButton))
        {
            new Row
            {
                PlainControls.Command("GachaButton", "Prizes").As(out _gachaButton).Share(),
                PlainControls.Command("SalesButton", "Sales").As(out _salesButton).Share(),
            },
        },
    };

    public void OnGachaButtonClicked() => _uiSystem?.ShowGachaMenu();

    public void OnSalesButtonClicked() => _uiSystem?.ShowSalesMenu();

    protected override void SubscribeToEventsInternal()
    {
        _gachaButton.onClick += OnGachaButtonClicked;
        _salesButton.onClick += OnSalesButtonClicked;
    }

    /// <summary>
    /// Mirrors the subscriptions above; a handler left attached would run twice per click after the
    /// next subscription.
    /// </summary>
    protected override void UnSubscribeToEventsInternal()
    {
        _gachaButton.onClick -= OnGachaButtonClicked;
        _salesButton.onClick -= OnSalesButtonClicked;
    }

    protected override Sequence ShowInternal() => CanvasGroup.FadeIn(ANIMATIONS_DURATION);

    protected override Sequence HideInternal() => CanvasGroup.FadeOut(ANIMATIONS_DURATION);

    protected override void ShowInstantlyInternal() => CanvasGroup.Alpha = 1;

    protected override void HideInstantlyInternal() => CanvasGroup.Alpha = 0;
}
