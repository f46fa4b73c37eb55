/*
 * Sells the server's offers and keeps the warehouse in step with the dynamic model. A purchase
 * passes through two stages: the store takes the payment, then Credit sends CallPurchaseSale
 * through the crediting service. Replies to that call and to a refresh go through TakeReply, which
 * rebuilds the warehouse. Failures of a known sale go through Fail, so the last error, the
 * analytics and the caller's callback agree.
 */
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.InApp;

/// <summary>The offers that the server makes for a limited time. They are paid in the store, and closed by a call of their own.</summary>
public interface ISalesSystem
{
    void Purchase(string id, Action<CallPurchaseSale> onSuccess, Action onFailure);

    /// <summary>Asks the server for the current sales.</summary>
    void Refresh(Action onSuccess, Action onFailure);

    /// <summary>Rebuilds the warehouse from the dynamic model.</summary>
    void RefreshWarehouses();
}

/// <inheritdoc cref="ISalesSystem"/>
public sealed class SalesSystem(
    IWarehouse<ISale> warehouse,
    SaleFactory createSale,
    IGameDynamicModel dynamicModel,
    INativeInAppSystem store,
    PurchaseCrediting crediting,
    CallFactory calls,
    RestartManager restartManager,
    SalesAnalytics analytics) : ISalesSystem
{
    public enum EError { NONE = 0, NATIVE_CANCELED = 2, NATIVE_ERROR = 3, SERVER_ERROR = 4 }

    public EError LastOperationError { get; private set; }

    public int LastServerErrorCode { get; private set; }

    public void Initialize() => LastOperationError = EError.NONE;

    public void Purchase(string id, Action<CallPurchaseSale> onSuccess, Action onFailure)
    {
        // An unknown id leaves the last error as it was and reports nothing, since there is no
        // sale to report on.
        if (warehouse.Find(id) is not { } sale)
        {
            onFailure();
            return;
        }

        (LastOperationError, LastServerErrorCode) = (EError.NONE, 0);
        // A busy store would drop the purchase without an answer.
        if (sale.InApp is not { } inApp || store.lastPurchaseResult == PURCHASE_RESULT.IN_PROCESS)
        {
            Fail(sale, EError.NATIVE_ERROR, onFailure);
            return;
        }

        // The payment screen can stay open without input for long, so the check is off until the
        // store answers. The callback turns it on again first, whatever the result.
        restartManager.isInactivityCheckDisabled = true;
        store.Purchase(inApp.sku, result =>
        {
            restartManager.isInactivityCheckDisabled = false;
            if (result == PURCHASE_RESULT.SUCCESS)
                Credit(sale, inApp, onSuccess, onFailure);
            else
                Fail(sale, result == PURCHASE_RESULT.CANCEL ? EError.NATIVE_CANCELED : EError.NATIVE_ERROR, onFailure);
        });
    }

    public void Refresh(Action onSuccess, Action onFailure)
    {
        var call = calls.Create<CallRefreshSales>();
        call.Call(
            _ =>
            {
                LastServerErrorCode = call.errorCode;
                // The warehouse is rebuilt before onSuccess, so the caller already finds the new
                // sales there.
                TakeReply(call.noSales);
                onSuccess();
            },
            _ =>
            {
                LastServerErrorCode = call.errorCode;
                onFailure();
            });
    }

    public void RefreshWarehouses()
    {
        warehouse.Clear();
        foreach (var id in dynamicModel.Sales)
        {
            // An id without a record is skipped, and the other sales are still registered.
            if (dynamicModel.GetSale(id) is not { } record)
                continue;

            var sale = createSale();
            sale.AssociateWith(record);
            warehouse.Register(id, sale);
            analytics.AssignSale(sale);
        }

        warehouse.ResolvePending();
    }

    void Credit(ISale sale, InAppStaticModel inApp, Action<CallPurchaseSale> onSuccess, Action onFailure)
    {
        var call = calls.Create<CallPurchaseSale>();
        call.SaleId = sale.Id;
        crediting.Send(
            call, inApp,
            onCredited: () =>
            {
                TakeReply(call.noSales);
                LastOperationError = EError.NONE;
                // TakeReply has just rebuilt the warehouse, so the sale may no longer be in it.
                // The report therefore uses the sale and product captured when the purchase began.
                analytics.ReportPurchase(sale, inApp, store.nativeInApps[inApp.sku]);
                onSuccess(call);
            },
            onFailed: () =>
            {
                // Stored before Fail, so that onFailure can read the server's code along with
                // SERVER_ERROR.
                LastServerErrorCode = call.errorCode;
                Fail(sale, EError.SERVER_ERROR, onFailure);
            });
    }

    void TakeReply(bool noSales)
    {
        if (noSales)
            dynamicModel.sales.Clear();
        RefreshWarehouses();
    }

    void Fail(ISale sale, EError error, Action onFailure)
    {
        LastOperationError = error;
        analytics.ReportFailure(sale, error);
        onFailure();
    }
}
