using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Offers what the studio has earned while the player was away, and pays it when they leave the menu.</summary>
public sealed class WelcomeMenuController(
    KinetraGameStaticModel gameData, WelcomeRewardService rewards, GemPayments gems, ISoundService sounds)
    : MenuController<WelcomeMenu>, IWelcomeMenuController, IWelcomeMenuEventsListener
{
    Action<Menu>? closeCallback;

    /// <summary>A reward waits, from this absence or from one after which it wasn't collected, and the menu hasn't been shown.</summary>
    public bool hasToShow => rewards.Pending is not null && !menu.IsVisible;

    /// <summary>A menu that is covered, as by a warning that has just come up, can't be closed: it would stay, without a reward.</summary>
    bool CanLeave => rewards.Pending is not null && uiSystem.TopMostMenu == menu;

    int GemsCost => ((KinetraConfigurationStaticModel)gameData.GetConfiguration()!).multiplyOfflineCost;

    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IShopMenuController ShopMenu { get; set; } = null!;

    public void SetData(IAwaySimulationResult result)
    {
        if (result.MoneyBalance > 0)
            rewards.Add(result.MoneyGenerated);
    }

    public void Show(Action<Menu> closeCallback)
    {
        if (!hasToShow)
            return;
        this.closeCallback = closeCallback;
        menu.onHide += closeCallback;
        menu.SetData(rewards.Pending!, GemsCost);
        menu.Refresh();
        ShowMenu();
    }

    public void OnVideoWatched()
    {
        Multiply(WelcomeRewardService.VideoMultiplier);
        Effects.ShowMoneyExplosion();
    }

    public void OnTripleButtonClicked() =>
        gems.Pay(GemsCost, () => rewards.Pending is { IsMultiplied: false }, () => Multiply(WelcomeRewardService.GemsMultiplier));

    /// <summary>The start of the game goes on only when the player has left the shop too.</summary>
    public void OnHireButtonClicked()
    {
        if (!CanLeave)
            return;
        menu.onHide -= closeCallback;
        OnContinueButtonClicked();
        ShopMenu.ShowAndGoToManagers(() => closeCallback?.Invoke(menu));
    }

    public void OnContinueButtonClicked()
    {
        if (!CanLeave)
            return;
        HideMenu();
        Effects.ShowMoneyExplosion();
        Effects.AddMoneyAnimated(
            rewards.Take(), Vector2.Zero, KinetraCurrencyConstants.WELCOME_BACK, eCurrencyConcept.AWAY_SIMULATION, SaveService.Save);
        sounds.PlaySound(Sounds.MoneyExplosion);
    }

    void Multiply(int multiplier)
    {
        rewards.Multiply(multiplier);
        menu.RefreshValues();
    }
}
