using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.VideoProfits;

/// <summary>Keeps the screens up to date, saves each step, and opens the box with the daily actor.</summary>
public sealed class VideoProfitsEventsListener : IVideoProfitsEventsListener
{
    const string GACHA_OBTAINED_ID = "PREMIUM_BASIC_ACTOR";

    [Inject]
    KinetraUISystem UISystem { get; set; } = null!;

    [Inject]
    VideoProfitsPopup Popup { get; set; } = null!;

    [Inject]
    GachaOpeningMenuController GachaOpening { get; set; } = null!;

    [Inject]
    OwedDrafts OwedDrafts { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    public void OnStepAdded()
    {
        SaveService.Save();
        UISystem.Header.RefreshEconomyBalance();
        RefreshOffers();
    }

    public void OnDailyReset() => RefreshOffers();

    /// <summary>The opening hires the actor and saves at once, so the claim and its reward are in the same save.</summary>
    public void OnDailyBonusClaimed()
    {
        OwedDrafts.Add([GACHA_OBTAINED_ID]);
        GachaOpening.ShowGachaOpening([GACHA_OBTAINED_ID], GuaranteedStatsSettings.Default, SaveService.Save);
        RefreshOffers();
    }

    public void OnBonusExpired()
    {
        UISystem.Header.RefreshEconomyBalance();
        RefreshOffers();
        (UISystem.CurrentMenu as BalanceMenu)?.Refresh();
    }

    void RefreshOffers()
    {
        UISystem.MainMenu.RefreshVideoProfitsWidget();
        Popup.RefreshClaimStatus();
    }
}
