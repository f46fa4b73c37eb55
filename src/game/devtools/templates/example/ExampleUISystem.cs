using Orvanta.Core;
using Orvanta.Core.Gachas;
using Orvanta.Game.UI.Menus;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.UI;

/// <summary>The menus of the example game. Key 1 brings the navigation menu back.</summary>
public sealed class ExampleUISystem(ExampleNavigationMenu navigationMenu, ExampleGachaMenu gachaMenu, ExampleSalesMenu salesMenu) : UISystem
{
    public void ShowNavigationMenu() => ShowMenu(navigationMenu);

    public void ShowGachaMenu() => ShowMenu(gachaMenu);

    public void ShowSalesMenu() => ShowMenu(salesMenu);

    protected override void InitializeInternal()
    {
        navigationMenu.Initialize();
        gachaMenu.Initialize();
        salesMenu.Initialize();
        // The base class would initialize it only after this hook, too late for its entrance.
        mainMenu.Initialize();
        ShowMainMenu();
        navigationMenu.HideInstantly();
        ShowNavigationMenu();
    }

    protected override void TickInternal(float deltaTime)
    {
        if (Engine.Input.IsKeyDown(Key.One))
            ShowNavigationMenu();
    }
}
