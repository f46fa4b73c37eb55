using Orvanta.Core.Analytics;

namespace Orvanta.Currency;

/// <summary>Reports movements of a currency, in whole units.</summary>
public sealed class CurrencyAnalyticsService(IAnalyticsProvider? provider)
{
    public bool sendAnalytics { get; set; } = true;

    /// <summary>False when the event was refused, or when the amount is beyond what events can carry.</summary>
    public bool SendEvent(ResourceEvent.EType type, string itemType, string itemId, double amount, string currencyType) =>
        sendAnalytics && amount is >= int.MinValue and <= int.MaxValue
        && provider?.SendEvent(new ResourceEvent(type, itemType, itemId, (int)Math.Round(amount), currencyType)) == true;
}
