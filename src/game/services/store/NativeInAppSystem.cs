/*
 * Runs one purchase at a time as a routine that polls lastPurchaseResult once a frame. Purchase
 * starts WaitForPurchase, which calls the subclass's DoPurchase, waits until the result is no
 * longer IN_PROCESS, retries after an error and then calls back. The subclass writes the result
 * and fills the catalog. The restart manager's minimized check stays off from the first try until
 * a frame after the end.
 */
using System.Collections;
using System.Globalization;
using Orvanta.Core.Analytics;

namespace Orvanta.Core.InApp;

/// <summary>What all stores share: the wait for an answer, the retries, and no restart while the payment screen is open.</summary>
public abstract class NativeInAppSystem(
    InAppSettings inAppSettings, RestartManager restartManager, IAnalyticsProvider analytics, Routines routines) : INativeInAppSystem
{
    Routine? waiting;

    public InAppSettings settings => inAppSettings;

    public IReadOnlyDictionary<string, NativeInApp> nativeInApps => Catalog;

    public bool areNativeInAppsLoaded { get; protected set; }

    public PURCHASE_RESULT lastPurchaseResult { get; protected set; }

    public abstract IReadOnlyList<StoreTransaction> Pending { get; }

    protected Dictionary<string, NativeInApp> Catalog { get; } = [];

    protected IAnalyticsProvider Analytics => analytics;

    /// <summary>A purchase that a restart has interrupted is given up, not tried again.</summary>
    public virtual void Initialize()
    {
        // The stopped routine never reaches its callback. Setting the result to ERROR takes it out
        // of IN_PROCESS, so that Purchase accepts a new request.
        waiting?.Stop();
        lastPurchaseResult = PURCHASE_RESULT.ERROR;
    }

    /// <summary>
    /// The entries of the catalog stay; only the flag changes.
    /// </summary>
    public void RequestInAppsData() => areNativeInAppsLoaded = false;

    public void Purchase(string sku, OnPurchase newPurchaseCallback)
    {
        if (lastPurchaseResult == PURCHASE_RESULT.IN_PROCESS)
            return;

        Report(sku, "Start");
        waiting = routines.Start(WaitForPurchase(sku, newPurchaseCallback));
    }

    public abstract void Acknowledge(StoreTransaction transaction);

    /// <summary>Starts one try; <see cref="lastPurchaseResult"/> is in process until the store has answered.</summary>
    protected abstract void DoPurchase(string productId);

    IEnumerator WaitForPurchase(string sku, OnPurchase callback)
    {
        var tries = 0;
        do
        {
            ForcePurchase(sku, ++tries);
            // DoPurchase may already have set a final result, and then the loop ends without
            // waiting a frame.
            while (lastPurchaseResult == PURCHASE_RESULT.IN_PROCESS)
                yield return null;
        }
        while (lastPurchaseResult == PURCHASE_RESULT.ERROR && tries <= settings.maxPurchaseTries);

        ReportEnd(sku);
        routines.Start(EnableMinimizedCheckInNextFrame());
        callback(lastPurchaseResult);
    }

    void ForcePurchase(string sku, int tries)
    {
        restartManager.isMinimizedCheckDisabled = true;
        Report(sku, "Try", new() { ["sku"] = sku, ["tries"] = tries.ToString(CultureInfo.InvariantCulture) });
        DoPurchase(sku);
    }

    IEnumerator EnableMinimizedCheckInNextFrame()
    {
        yield return null;
        restartManager.isMinimizedCheckDisabled = false;
    }

    void ReportEnd(string sku)
    {
        // One end step is reported for the whole purchase, however many tries it took.
        var step = lastPurchaseResult switch
        {
            PURCHASE_RESULT.ERROR => "Failed",
            PURCHASE_RESULT.CANCEL => "Canceled",
            PURCHASE_RESULT.SUCCESS => "Success",
            _ => null,
        };
        if (step is not null)
            Report(sku, step);
    }

    void Report(string sku, string step, Dictionary<string, string>? parameters = null) =>
        analytics.SendEvent(new DesignEvent(sku, parameters ?? new() { ["sku"] = sku }, ["InApps", "Client", step]));
}
