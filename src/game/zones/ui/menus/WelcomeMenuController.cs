using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Pays what the studio has earned while the player was away.</summary>
public sealed class WelcomeMenuController(KinetraGameStaticModel gameData, ICurrencyService currencies, ISoundService sounds, Localization texts)
    : MenuController<WelcomeMenu>, IWelcomeMenuController, IWelcomeMenuEventsListener
{
    const int WELCOME_MENU_GEMS_MULTIPLIER = 3;

    int gemsCost;

    public bool hasToShow { get; private set; }

    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    public void SetData(IAwaySimulationResult result)
    {
        if (result.MoneyBalance <= 0)
            return;
        hasToShow = true;
        gemsCost = ((KinetraConfigurationStaticModel)gameData.GetConfiguration()!).multiplyOfflineCost;
        menu.SetData(result, gemsCost);
    }

    public void Show(Action<Menu> closeCallback)
    {
        if (!hasToShow)
            return;
        hasToShow = false;
        menu.onHide += closeCallback;
        menu.Refresh();
        ShowMenu();
    }

    public void OnTripleButtonClicked() => LoadingPopup.Show(texts.Get("UI_WAITING_SERVER_DESC"),
        () => currencies.SpendGems(gemsCost, () => menu.SetClickedButton(WELCOME_MENU_GEMS_MULTIPLIER)));

    public void OnContinueButtonClicked()
    {
        HideMenu();
        Effects.ShowMoneyExplosion();
        Effects.AddMoneyAnimated(
            menu.IncomeAmount, Vector2.Zero, KinetraCurrencyConstants.WELCOME_BACK, eCurrencyConcept.AWAY_SIMULATION, SaveService.Save);
        sounds.PlaySound(Sounds.MoneyExplosion);
    }
}
