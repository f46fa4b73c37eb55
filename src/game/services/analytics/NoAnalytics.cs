namespace Orvanta.Core.Analytics;

/// <summary>Nobody watches how the studio is played.</summary>
public sealed class NoAnalytics : IAnalyticsProvider
{
    public void Initialize() { }

    public void SetUserId(string userId) { }

    public void SetCurrencyCode(string currencyCode) { }

    public void Resume() { }

    public bool SendEvent(IEvent analyticsEvent) => false;
}
