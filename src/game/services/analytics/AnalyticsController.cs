/*
 * Passes analytics calls on to four providers. Initialize reaches all of them, while the user id
 * and currency code go to attribution alone and Resume to the social provider alone. Events must
 * first pass the settings check; design events then stop after gameplay and app analytics, and
 * others go to all four.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>The outside services that the game reports to.</summary>
public sealed record AnalyticsProviders(
    IAnalyticsProvider GameplayAnalytics,
    IAnalyticsProvider AppAnalytics,
    IAnalyticsProvider SocialAppEventsAnalytics,
    IAnalyticsProvider AttributionAnalytics);

/// <summary>The one provider that features know: it hands each event on to the services that it concerns.</summary>
public sealed class AnalyticsController(AnalyticsProviders providers, AnalyticsSettings settings, GameOptions options) : IAnalyticsProvider
{
    public void Initialize()
    {
        providers.GameplayAnalytics.Initialize();
        providers.SocialAppEventsAnalytics.Initialize();
        providers.AttributionAnalytics.Initialize();
        providers.AppAnalytics.Initialize();
    }

    public void SetUserId(string userId) => providers.AttributionAnalytics.SetUserId(userId);

    public void SetCurrencyCode(string currencyCode) => providers.AttributionAnalytics.SetCurrencyCode(currencyCode);

    public void Resume() => providers.SocialAppEventsAnalytics.Resume();

    public bool SendEvent(IEvent analyticsEvent)
    {
        // An event dropped here counts as taken, so callers can't mistake disabled analytics for a
        // refusal.
        if (!settings.areAnalyticsEnabled(options.IsDevelopment))
            return true;

        // This answer is not part of the result.
        providers.GameplayAnalytics.SendEvent(analyticsEvent);
        var isTaken = providers.AppAnalytics.SendEvent(analyticsEvent);
        if (analyticsEvent is DesignEvent)
            return isTaken;
        // Unlike &&, &= still calls the provider when isTaken is already false, so one refusal
        // doesn't keep the event from the rest.
        isTaken &= providers.SocialAppEventsAnalytics.SendEvent(analyticsEvent);
        isTaken &= providers.AttributionAnalytics.SendEvent(analyticsEvent);
        return isTaken;
    }
}
