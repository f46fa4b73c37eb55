using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>What the server has credited. It carries out each transaction once.</summary>
public sealed record CreditedPurchase(string TransactionId, string ProductId);

/// <summary>
/// The game's one way to buy, in the store or with gems. It keeps the loading popup open meanwhile, and calls back when that has closed.
/// Nobody is called when the server stays silent: the purchase is pending then, and <see cref="PurchaseRecovery"/> finishes it.
/// </summary>
public sealed class PurchasesService(
    INativeInAppSystem store,
    IInAppSystem inApps,
    InGameSystem inGames,
    KinetraGameStaticModel design,
    OwedDrafts owedDrafts,
    TransactionLedger ledger,
    IKinetraSaveService saveService,
    IPreferences preferences,
    Localization texts)
{
    const string WAITING_LOC_KEY = "UI_WAITING_SERVER_TITLE";
    const string InGameContext = "SHOP";

    /// <summary>Their goods may not be in the save on the disk yet.</summary>
    readonly StoredList<CreditedPurchase> unsaved = new(preferences, "UnsavedPurchases");

    bool isPopupOpen;

    /// <summary>While true, a further purchase is ignored.</summary>
    public bool IsBusy =>
        isPopupOpen || inApps.LastPurchaseResult == PURCHASE_RESULT.IN_PROCESS || inGames.LastPurchaseResult == PURCHASE_RESULT.IN_PROCESS;

    /// <summary>Something was bought that the server hasn't confirmed yet.</summary>
    public bool HasPendingPurchase => store.Pending.Count > 0 || inGames.Pending.Count > 0;

    [Inject]
    LoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    IPurchasesServiceEventsListener Listener { get; set; } = null!;

    public void PurchaseInApp(PurchaseData inAppData, Action? successResponse, Action? failResponse, Action? cancelResponse) =>
        BehindPopup(onEnded => BuyInApp(inAppData.id, inAppData.context, onEnded), successResponse, failResponse, cancelResponse);

    public void PurchaseInGame(PurchaseData inGameData, Action? successResponse, Action? failResponse, Action? cancelResponse) =>
        BehindPopup(onEnded => BuyInGame(inGameData.id, onEnded), successResponse, failResponse, cancelResponse);

    /// <param name="inAppSKU">A key of the store's catalog, or else an id of the design data.</param>
    public string GetInAppPrice(string inAppSKU)
    {
        if (store.nativeInApps.TryGetValue(inAppSKU, out var product))
            return product.price;
        return design.inApps.TryGetValue(inAppSKU, out var inApp) ? $"{inApp.pseudoprice}$" : "-";
    }

    public InGameStaticModel? GetInGame(string id) => design.GetInGame(id);

    /// <summary>Hands out again what an earlier run of the game has handed out and could not save.</summary>
    internal void DeliverUnsaved()
    {
        foreach (var purchase in unsaved.ToList())
            Deliver(purchase);
    }

    /// <summary>Buys without a popup. The goods are handed out in the frame in which the purchase stops being pending.</summary>
    /// <param name="onEnded">Gets a <see cref="PurchaseCallResult"/>.</param>
    internal void BuyInApp(string id, string context, Action<int> onEnded)
    {
        if (design.GetInApp(id) is not KinetraInAppStaticModel inApp)
        {
            onEnded(PurchaseCallResult.Failed);
            return;
        }

        inApps.Purchase(inApp, context, onPurchaseEnds: call =>
        {
            if (call.result == PurchaseCallResult.Success)
                Deliver(new CreditedPurchase(call.TransactionId, id));
            onEnded(call.result);
        });
    }

    /// <inheritdoc cref="BuyInApp"/>
    internal void BuyInGame(string id, Action<int> onEnded)
    {
        if (GetInGame(id) is not KinetraInGameStaticModel inGame)
        {
            onEnded(PurchaseCallResult.Failed);
            return;
        }

        inGames.Purchase(inGame, InGameContext, onPurchaseEnds: call =>
        {
            if (call.result == PurchaseCallResult.Success)
                Deliver(new CreditedPurchase(call.TransactionId, id));
            onEnded(call.result);
        });
    }

    /// <summary>
    /// The preferences know the purchase until the save that holds its goods is on the disk. After a crash between the two it comes again,
    /// and the save knows whether it has been delivered.
    /// </summary>
    void Deliver(CreditedPurchase purchase)
    {
        if (!unsaved.Contains(purchase))
            unsaved.AddRange(purchase);
        if (!ledger.Model.deliveredPurchases.Contains(purchase.TransactionId))
        {
            // Each manager saves, and none of those saves may call the purchase delivered.
            HandOut(purchase.ProductId);
            ledger.Model.deliveredPurchases.Add(purchase.TransactionId);
        }
        saveService.Save();
        ledger.WhenSaved(isSaved =>
        {
            if (isSaved)
                unsaved.Remove(purchase);
        });
    }

    void HandOut(string productId)
    {
        if (design.inApps.TryGetValue(productId, out var inApp))
        {
            Listener.OnInAppPurchased(inApp);
            owedDrafts.Add(inApp.drafts);
        }
        else if (design.inGames.TryGetValue(productId, out var inGame))
        {
            owedDrafts.Add(inGame.drafts);
        }
    }

    /// <summary>Nothing is sold that couldn't be kept, because the disk is full for example.</summary>
    void BehindPopup(Action<Action<int>> buy, Action? onSuccess, Action? onFail, Action? onCancel)
    {
        if (IsBusy)
            return;

        isPopupOpen = true;
        LoadingPopup.Show(texts.Get(WAITING_LOC_KEY), () =>
        {
            saveService.Save();
            ledger.WhenSaved(isSaved =>
            {
                if (isSaved)
                    buy(End);
                else
                    End(PurchaseCallResult.Failed);
            });
        });

        void End(int result) => LoadingPopup.Hide().OnComplete(() => Respond(result));

        void Respond(int result)
        {
            isPopupOpen = false;
            var response = result switch
            {
                PurchaseCallResult.Success => onSuccess,
                PurchaseCallResult.Failed => onFail,
                PurchaseCallResult.Canceled => onCancel,
                _ => null,
            };
            response?.Invoke();
        }
    }
}
