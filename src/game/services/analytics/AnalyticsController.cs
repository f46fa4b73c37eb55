using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>The outside services that the game reports to. One that isn't set up is skipped, and refuses nothing.</summary>
public sealed record AnalyticsProviders(
    IAnalyticsProvider? GameplayAnalytics = null,
    IAnalyticsProvider? AppAnalytics = null,
    IAnalyticsProvider? SocialAppEventsAnalytics = null,
    IAnalyticsProvider? AttributionAnalytics = null);

/// <summary>The one provider that features know: it hands each event on to the services that it concerns.</summary>
public sealed class AnalyticsController(AnalyticsProviders providers, AnalyticsSettings settings, GameOptions options) : IAnalyticsProvider
{
    public void Initialize()
    {
        providers.GameplayAnalytics?.Initialize();
        providers.SocialAppEventsAnalytics?.Initialize();
        providers.AttributionAnalytics?.Initialize();
        providers.AppAnalytics?.Initialize();
    }

    public void SetUserId(string userId) => providers.AttributionAnalytics?.SetUserId(userId);

    public void SetCurrencyCode(string currencyCode) => providers.AttributionAnalytics?.SetCurrencyCode(currencyCode);

    public void Resume() => providers.SocialAppEventsAnalytics?.Resume();

    public bool SendEvent(IEvent analyticsEvent)
    {
        if (!settings.areAnalyticsEnabled(options.IsDevelopment))
            return true;

        SendTo(providers.GameplayAnalytics);
        var isTaken = SendTo(providers.AppAnalytics);
        if (analyticsEvent is DesignEvent)
            return isTaken;
        isTaken &= SendTo(providers.SocialAppEventsAnalytics);
        isTaken &= SendTo(providers.AttributionAnalytics);
        return isTaken;

        bool SendTo(IAnalyticsProvider? provider) => provider?.SendEvent(analyticsEvent) ?? true;
    }
}
