/*
 * Passes player milestones and purchases to the social network's app-events service, and tells it
 * when the game becomes active. Initialize activates the app once the service is ready, and Resume
 * repeats that on later returns. SendEvent chooses by the type of the event: purchases go through
 * LogPurchase, the other reported kinds through LogAppEvent, and its result says only whether the
 * event was refused.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>Reports the milestones of a player, and every return to the game, to the social network's app-events service.</summary>
public sealed class SocialAppEventsAnalyticsProvider(ISocialAppEventsService service, AnalyticsSettings settings, GameOptions options)
    : IAnalyticsProvider
{
    const string ContentType = "fb_content_type";
    const string ContentId = "fb_content_id";

    public void Initialize()
    {
        // A service that is already running is activated directly; otherwise activation is handed
        // over as the callback, so that it doesn't run ahead of initialization.
        if (service.IsInitialized)
            service.ActivateApp();
        else
            service.Initialize(service.ActivateApp);
    }

    public void Resume()
    {
        // Before initialization there is nothing to do here, because the callback given in
        // Initialize takes care of activation.
        if (service.IsInitialized)
            service.ActivateApp();
    }

    /// <summary>
    /// Gives false only for the three kinds refused below, and only while analytics are on. With
    /// analytics off, or for a kind without an arm, the answer is true and nothing is sent.
    /// </summary>
    public bool SendEvent(IEvent analyticsEvent) => !settings.areAnalyticsEnabled(options.IsDevelopment) || analyticsEvent switch
    {
        BusinessEvent sale => SendPurchase(sale),
        DesignEvent or ResourceEvent or LevelAchievedEvent => false,
        CompleteRegistrationEvent => Send("fb_mobile_complete_registration"),
        TutorialCompletionEvent tutorial => Send("fb_mobile_tutorial_completion", null, new()
        {
            ["fb_success"] = tutorial.success ? 1 : 0,
            [ContentId] = tutorial.tutorialId,
        }),
        CheckoutInitiatedEvent checkout => Send("fb_mobile_initiated_checkout", checkout.price,
            new(Item(checkout.itemType, checkout.itemId, checkout.currency))
            {
                ["fb_payment_info_available"] = checkout.isPaymentInfoAvailable ? 1 : 0,
            }),
        RateEvent rate => Send("fb_mobile_rate", rate.ratingValue, new()
        {
            [ContentType] = rate.contentType,
            [ContentId] = rate.contentId,
            ["fb_max_rating_value"] = rate.maxRatingValue,
        }),
        AchievementUnlockedEvent unlocked =>
            Send("fb_mobile_achievement_unlocked", null, new() { ["fb_description"] = unlocked.description }),
        _ => true,
    };

    /// <summary>
    /// Builds a new dictionary on each call. Purchases and checkouts share it so that both describe
    /// an item under the same keys, with a count of one.
    /// </summary>
    static Dictionary<string, object> Item(string type, string id, string currency) =>
        new() { ["fb_num_items"] = 1, [ContentType] = type, [ContentId] = id, ["fb_currency"] = currency };

    bool SendPurchase(BusinessEvent sale)
    {
        service.LogPurchase(sale.Price, sale.Currency, Item(sale.ItemType, sale.ItemId, sale.Currency));
        return true;
    }

    bool Send(string name, float? value = null, Dictionary<string, object>? parameters = null)
    {
        service.LogAppEvent(name, value, parameters);
        return true;
    }
}
