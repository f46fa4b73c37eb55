using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>
/// Finishes the purchases that a crash, a restart or a silent server has cut short: it has the server credit those that are pending, and
/// opens the boxes that are owed. It acts only while the player looks at the city.
/// </summary>
public sealed class PurchaseRecovery(
    PurchasesService purchases,
    INativeInAppSystem store,
    InGameSystem inGames,
    OwedDrafts owedDrafts,
    KinetraGameStaticModel design,
    GameSystem game,
    KinetraUISystem ui,
    ITutorialsService tutorials,
    GachaOpeningMenuController opening,
    SimpleMessagePopupController messages,
    FilteredInputModule input,
    GameTime time,
    Localization texts) : ITickable
{
    const string Context = "Recovery";
    const double RetrySeconds = 30;

    bool hasDeliveredUnsaved;
    double nextTry;
    int failures;
    string? arrived;

    /// <summary>A menu that is closing still locks the input, and may give way to another.</summary>
    bool CanInterrupt =>
        game.IsGameplayRunning && ui.IsOnMainMenu && !input.isFilterEnabled && !tutorials.IsAnyTutorialRunning && !purchases.IsBusy;

    public void Tick()
    {
        if (!CanInterrupt)
            return;

        owedDrafts.AdoptFormerList();
        if (!hasDeliveredUnsaved)
        {
            hasDeliveredUnsaved = true;
            purchases.DeliverUnsaved();
        }

        if (arrived is not null)
            Announce(arrived);
        else if (owedDrafts.Ids.Count > 0)
            opening.ShowGachaOpening([.. owedDrafts.Ids], GuaranteedStatsSettings.Default, null);
        else if (purchases.HasPendingPurchase && time.Now >= nextTry)
            RetryOne();
    }

    void Announce(string productId)
    {
        arrived = null;
        messages.Show(string.Format(texts.Get("UI_PURCHASE_ARRIVED"), texts.Get($"UI_{productId}_NAME")));
    }

    /// <summary>The pending purchases take turns, so that one which the server keeps refusing holds up no other.</summary>
    void RetryOne()
    {
        var turn = failures % (store.Pending.Count + inGames.Pending.Count);
        if (turn >= store.Pending.Count)
            purchases.BuyInGame(inGames.Pending[turn - store.Pending.Count].ProductId, result => OnRetried(result, null));
        else if (design.FindInAppBySku(store.Pending[turn].Sku) is { } inApp)
            purchases.BuyInApp(inApp.id, Context, result => OnRetried(result, inApp.id));
        else
            OnRetried(PurchaseCallResult.Failed, null);
    }

    void OnRetried(int result, string? productToAnnounce)
    {
        if (result == PurchaseCallResult.Success)
        {
            arrived = productToAnnounce;
            ui.Header.Refresh();
            return;
        }

        failures++;
        nextTry = time.Now + RetrySeconds;
    }
}
