using System.Globalization;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.InApp;

/// <summary>Takes a purchase from the store to the server. It stays pending until the server has confirmed it.</summary>
public sealed class PurchaseCrediting(INativeInAppSystem store, Device device)
{
    public bool IsPending(InAppStaticModel inApp) => store.Pending.Any(transaction => transaction.Sku == inApp.sku);

    /// <summary>Sends the call for a product that is pending. Sending it again is safe: the server credits a transaction once.</summary>
    public void Send(CallInApp call, InAppStaticModel inApp, Action onCredited, Action onFailed)
    {
        var product = store.nativeInApps[inApp.sku];
        var transaction = store.Pending.First(pending => pending.Sku == inApp.sku);
        call.InApp = inApp.id;
        call.Idfa = device.AdvertisingId;
        call.Quantity = product.priceValue.ToString(CultureInfo.InvariantCulture);
        call.QuantityString = product.price;
        call.CurrencyCode = product.currencyCode;
        call.PackName = inApp.id;
        call.TransactionId = transaction.Id;
        call.CallAsPayment(
            onPaid: () =>
            {
                store.Acknowledge(transaction);
                onCredited();
            },
            onRefused: onFailed, onUnknown: onFailed);
    }
}
