using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Shop;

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
    FileWriter files,
    Localization texts)
{
    const string WAITING_LOC_KEY = "UI_WAITING_SERVER_TITLE";
    const string InGameContext = "SHOP";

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

    /// <summary>Buys without a popup. The goods are secured in the frame in which the purchase stops being pending.</summary>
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
                Deliver(call.TransactionId, inApp.drafts, () => Listener.OnInAppPurchased(inApp));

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
                Deliver(call.TransactionId, inGame.drafts);
            onEnded(call.result);
        });
    }

    /// <summary>
    /// The save is on the disk before the end of the frame, when the preferences drop the pending purchase. After a crash between the two
    /// the purchase comes again, and the save knows it.
    /// </summary>
    void Deliver(string transactionId, string[] drafts, Action? hireManagers = null)
    {
        if (ledger.Model.deliveredPurchases.Contains(transactionId))
            return;
        // Each manager saves, and none of those saves may call the purchase delivered.
        hireManagers?.Invoke();
        owedDrafts.Add(drafts);
        ledger.Model.deliveredPurchases.Add(transactionId);
        saveService.Save();
        files.Finish();
    }

    void BehindPopup(Action<Action<int>> buy, Action? onSuccess, Action? onFail, Action? onCancel)
    {
        if (IsBusy)
            return;

        isPopupOpen = true;
        LoadingPopup.Show(texts.Get(WAITING_LOC_KEY), () => buy(result => LoadingPopup.Hide().OnComplete(() => Respond(result))));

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
