/*
 * Turns the steps of a sale into analytics events, called by SalesSystem when it rebuilds its
 * warehouse, credits a purchase or fails one. The id of the sale last reported as assigned is kept
 * in the preferences, so it outlives this object. The design events go through Report, which puts
 * "Sales" in front of the given categories.
 */
using Orvanta.Core.Analytics;

namespace Orvanta.Core.InApp;

/// <summary>Reports what becomes of sales.</summary>
public sealed class SalesAnalytics(IAnalyticsProvider analytics, IFunnelSystem funnels, UserModel user, IPreferences preferences)
{
    const string CurrentSaleKey = "CURRENT_SALE";

    /// <summary>Reports a sale as assigned, unless it is the one that was reported last.</summary>
    public void AssignSale(ISale sale)
    {
        if (preferences.GetString(CurrentSaleKey) == sale.Id)
            return;

        Report(sale, "Assigned");
        preferences.SetString(CurrentSaleKey, sale.Id);
    }

    public void ReportPurchase(ISale sale, InAppStaticModel inApp, NativeInApp product)
    {
        analytics.SendEvent(new BusinessEvent(inApp.code, inApp.id, product.priceValue, product.price, product.currencyCode, "SALE"));
        Report(sale, funnels.FunnelId, "Purchased");
        foreach (var (resource, amount) in inApp.GetResources())
            analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Addition, inApp.code, inApp.id, amount, resource));
    }

    public void ReportFailure(ISale sale, SalesSystem.EError error)
    {
        // A cancellation is counted as a design event, other errors as an error event:
        // NATIVE_ERROR with severity Info, SERVER_ERROR with severity Error.
        if (error != SalesSystem.EError.NATIVE_CANCELED)
        {
            var severity = error == SalesSystem.EError.NATIVE_ERROR ? ErrorEvent.ESeverity.Info : ErrorEvent.ESeverity.Error;
            analytics.SendEvent(new ErrorEvent($"SALE_ERROR_{error}", severity, $"Failed to purchase sale with error {error}"));
            return;
        }

        Report(sale, "Canceled");
        // A player with a funnel of 0 or more is counted a second time, under the funnel's id.
        if (user.funnel >= 0)
            Report(sale, funnels.FunnelId, "Canceled");
    }

    void Report(ISale sale, params string[] categories) =>
        analytics.SendEvent(new DesignEvent(sale.Id, Categories: ["Sales", .. categories]));
}
