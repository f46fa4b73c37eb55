using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.InApp;

/// <summary>Hears how a store purchase has ended; see <see cref="PurchaseCallResult"/> for the call's result.</summary>
public delegate void OnPurchaseEnds(CallInApp call);

/// <summary>Buys products in the store, one at a time, and has the server credit them.</summary>
public interface IInAppSystem
{
    /// <summary>The product of the current or the latest purchase.</summary>
    InAppStaticModel? InApp { get; }

    PURCHASE_RESULT LastPurchaseResult { get; }

    /// <summary>
    /// Ignored, and never answered, while another purchase is in process. A product that is paid but not credited yet goes to the server
    /// without a new payment.
    /// </summary>
    /// <param name="context">Where it was offered.</param>
    void Purchase(InAppStaticModel inApp, string context, OnPurchase purchaseFinishedAction);

    /// <summary>The same, for callers who need the server's answer itself.</summary>
    void Purchase(InAppStaticModel inApp, string context, OnPurchaseEnds onPurchaseEnds);
}

/// <inheritdoc cref="IInAppSystem"/>
public sealed class InAppSystem(
    INativeInAppSystem store, PurchaseCrediting crediting, IAnalyticsProvider analytics, RestartManager restartManager, CallFactory calls)
    : IInAppSystem
{
    public InAppStaticModel? InApp { get; private set; }

    public PURCHASE_RESULT LastPurchaseResult { get; private set; }

    public void Initialize() => LastPurchaseResult = PURCHASE_RESULT.SUCCESS;

    public void Purchase(InAppStaticModel inApp, string context, OnPurchase purchaseFinishedAction) =>
        Purchase(inApp, context, onPurchaseEnds: _ => purchaseFinishedAction(LastPurchaseResult));

    public void Purchase(InAppStaticModel inApp, string context, OnPurchaseEnds onPurchaseEnds)
    {
        if (LastPurchaseResult == PURCHASE_RESULT.IN_PROCESS)
            return;

        InApp = inApp;
        // A store that is busy with somebody else's checkout would never answer.
        if (store.lastPurchaseResult == PURCHASE_RESULT.IN_PROCESS
            || !store.areNativeInAppsLoaded || !store.nativeInApps.TryGetValue(inApp.sku, out var product))
        {
            FinishUnpaid(PURCHASE_RESULT.ERROR, onPurchaseEnds);
            return;
        }

        LastPurchaseResult = PURCHASE_RESULT.IN_PROCESS;
        restartManager.isInactivityCheckDisabled = true;
        if (crediting.IsPending(inApp))
        {
            OnPurchaseFinished(PURCHASE_RESULT.SUCCESS);
            return;
        }

        analytics.SendEvent(new CheckoutInitiatedEvent(inApp.code, inApp.id, product.priceValue, product.currencyCode));
        store.Purchase(inApp.sku, OnPurchaseFinished);

        void OnPurchaseFinished(PURCHASE_RESULT result)
        {
            if (result == PURCHASE_RESULT.SUCCESS)
                RequestInApp(inApp, product, context, onPurchaseEnds);
            else
                FinishUnpaid(result, onPurchaseEnds);
        }
    }

    void RequestInApp(InAppStaticModel inApp, NativeInApp product, string context, OnPurchaseEnds onPurchaseEnds)
    {
        var call = calls.Create<CallInApp>();
        crediting.Send(
            call, inApp,
            onCredited: () =>
            {
                Report(inApp, product, context);
                Finish(call, onPurchaseEnds);
            },
            onFailed: () => Finish(call, onPurchaseEnds));
    }

    /// <summary>The call isn't sent; it only carries the result.</summary>
    void FinishUnpaid(PURCHASE_RESULT result, OnPurchaseEnds onPurchaseEnds)
    {
        var call = calls.Create<CallInApp>();
        call.result = result switch
        {
            PURCHASE_RESULT.PURCHASING_UNAVAILABLE => PurchaseCallResult.Unavailable,
            PURCHASE_RESULT.CANCEL => PurchaseCallResult.Canceled,
            _ => PurchaseCallResult.Failed,
        };
        Finish(call, onPurchaseEnds);
    }

    void Finish(CallInApp call, OnPurchaseEnds onPurchaseEnds)
    {
        restartManager.isInactivityCheckDisabled = false;
        LastPurchaseResult = call.result switch
        {
            PurchaseCallResult.Success => PURCHASE_RESULT.SUCCESS,
            PurchaseCallResult.Canceled => PURCHASE_RESULT.CANCEL,
            PurchaseCallResult.Unavailable => PURCHASE_RESULT.PURCHASING_UNAVAILABLE,
            _ => PURCHASE_RESULT.ERROR,
        };
        onPurchaseEnds(call);
    }

    void Report(InAppStaticModel inApp, NativeInApp product, string context)
    {
        analytics.SendEvent(new DesignEvent(inApp.id, Categories: [context, "InApp"]));
        analytics.SendEvent(new BusinessEvent(inApp.code, inApp.id, product.priceValue, product.price, product.currencyCode, context));
        foreach (var (resource, amount) in inApp.GetResources())
            if (amount >= 1 && resource is not ("" or InAppStaticModel.Unused))
                analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Addition, context, inApp.id, amount, resource));
    }
}
