/*
 * Answers the three ways a gem payment can end: taken, refused or unknown. Each hides the loading
 * popup and does the rest on completion, so that no message or refresh comes before it has closed.
 */
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Kinetra.UI;

/// <summary>Ends the waiting once the server has taken gems, or has refused to.</summary>
public sealed class PremiumCurrencyEventsListener(EngineLog log) : IPremiumCurrencyEventsListener
{
    [Inject]
    LoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    [Inject]
    UnsavedStudioWarning Warning { get; set; } = null!;

    [Inject]
    KinetraUISystem UISystem { get; set; } = null!;

    /// <summary>
    /// A current menu that is no KinetraMenu gets only the header's refresh.
    /// </summary>
    public void OnGemsSpent(int delta, int total, string currencyType) => LoadingPopup.Hide().OnComplete(() =>
    {
        UISystem.Header.RefreshGems();
        if (UISystem.CurrentMenu is null)
            log.Info("No menus in the stack. Aborting refresh.");
        else
            (UISystem.CurrentMenu as KinetraMenu)?.OnGemsSpendSuccess();
    });

    public void OnGemsSpentError(int total, string currencyType) => LoadingPopup.Hide().OnComplete(Warning.ShowPurchaseError);

    /// <summary>
    /// Neither header nor menu is refreshed, as the gems may or may not be gone.
    /// </summary>
    public void OnGemsOutcomeUnknown() =>
        LoadingPopup.Hide().OnComplete(() => ErrorPopup.Show(UISystem.Engine.Texts.Get("UI_PURCHASE_UNKNOWN_DESCRIPTION")));
}
