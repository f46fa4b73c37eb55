/*
 * Connects the purchase routine of the base class to a store that answers through IStoreListener.
 * DoPurchase marks the purchase as in process and calls the store; the store's answer sets
 * lastPurchaseResult, which the waiting routine reads. Completed purchases stay in Pending until
 * Acknowledge is called.
 */
using Orvanta.Core.Analytics;

namespace Orvanta.Core.InApp;

/// <summary>Buys through an <see cref="IStore"/>, and turns its answers into purchase results.</summary>
public sealed class NativeInAppSystemStore(
    IStore store,
    InAppSettings inAppSettings,
    RestartManager restartManager,
    IAnalyticsProvider analytics,
    Routines routines,
    EngineLog log) : NativeInAppSystem(inAppSettings, restartManager, analytics, routines), IStoreListener
{
    public override IReadOnlyList<StoreTransaction> Pending => store.Pending;

    public override void Initialize()
    {
        // The base resets its state first, because a store such as LocalStore answers before its
        // Initialize returns.
        base.Initialize();
        store.Initialize(this);
    }

    public override void Acknowledge(StoreTransaction transaction) => store.Acknowledge(transaction);

    public void OnInitialized(IReadOnlyList<StoreProduct> products)
    {
        // TryAdd keeps the entry that is there, so a repeated initialization doesn't replace a
        // product or throw on its sku.
        foreach (var (sku, title, description, priceText, currencyCode, price) in products)
            Catalog.TryAdd(sku, new NativeInApp(sku, title, description, priceText, "", currencyCode, (float)price));
        areNativeInAppsLoaded = true;
    }

    public void OnInitializeFailed(StoreInitializationFailure reason) => Analytics.SendEvent(new ErrorEvent(
        "INAPP_SYSTEM_INIT_FAILED", ErrorEvent.ESeverity.Critical, $"The native in-app system failed to initialize.\nReason: {reason}"));

    /// <summary>Not acknowledged yet: were the game to end before the server has credited it, the purchase would be lost.</summary>
    public void OnPurchaseCompleted(StoreTransaction transaction) => lastPurchaseResult = PURCHASE_RESULT.SUCCESS;

    public void OnPurchaseFailed(string sku, StorePurchaseFailure reason)
    {
        // A declined payment counts as a cancellation, which keeps the base class from trying it
        // again.
        var isCanceled = reason is StorePurchaseFailure.UserCancelled or StorePurchaseFailure.PaymentDeclined;
        lastPurchaseResult = isCanceled ? PURCHASE_RESULT.CANCEL : PURCHASE_RESULT.ERROR;
        Analytics.SendEvent(isCanceled
            ? new ErrorEvent("PURCHASE_CANCELED", ErrorEvent.ESeverity.Debug, $"{sku} purchase canceled by the user.")
            : new ErrorEvent("Purchase failed", ErrorEvent.ESeverity.Error, $"{sku} purchase failed with error {reason}"));
    }

    protected override void DoPurchase(string productId)
    {
        // A sku missing from the catalog never reaches the store. The result is an ordinary ERROR,
        // so the base class's retries apply here too.
        if (!Catalog.ContainsKey(productId))
        {
            log.Error($"Failed to purchase product with ID {productId}. No product with that ID.");
            lastPurchaseResult = PURCHASE_RESULT.ERROR;
            return;
        }

        // Set before the call, because the store may answer inside it, as LocalStore does for a
        // pending product. Set afterwards, it would overwrite that answer and the routine would
        // wait forever.
        lastPurchaseResult = PURCHASE_RESULT.IN_PROCESS;
        store.Purchase(productId);
    }
}
