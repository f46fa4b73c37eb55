/*
 * Translates the game's analytics events into named events with string values for the
 * install-attribution service. Start runs from one of the two initializers and hands over the
 * identifiers and the callback object; SendEvent then picks a name and values by the type of the
 * event and passes them to Send. Its result tells the caller whether the event was refused, not
 * whether it was delivered. What the service finds out comes back through
 * AttributionCallbackObject, which writes it to the service's own log.
 */
using System.Globalization;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>Reports what a player is worth to the install-attribution service.</summary>
public sealed class AttributionAnalyticsProvider(
    IAttributionService service,
    AttributionSettings attribution,
    AttributionCallbackObject callbacks,
    AnalyticsSettings settings,
    GameOptions options) : IAnalyticsProvider
{
    /// <summary>
    /// Keys that more than one kind of event uses; a key that belongs to a single kind stands
    /// inline in SendEvent.
    /// </summary>
    const string ContentType = "af_content_type";
    const string ContentId = "af_content_id";
    const string Currency = "af_currency";
    const string Revenue = "af_revenue";
    const string Description = "af_description";

    /// <summary>
    /// Differs from InitializeForIOS only in the app id. Call one or the other, since each starts
    /// the service.
    /// </summary>
    public void Initialize() => Start(attribution.AndroidId);

    public void InitializeForIOS() => Start(attribution.AppleId);

    public void EnableDebugMode() => service.IsDebug = true;

    public void SetUserId(string userId) => service.SetCustomerUserId(userId);

    public void SetCurrencyCode(string currencyCode) => service.SetCurrencyCode(currencyCode);

    /// <summary>
    /// True has three sources: analytics are switched off, the event was sent, or no arm knows its
    /// type and nothing goes out. Only the types listed with false are refused. The setting is
    /// asked again for each event, and while it is off even a DesignEvent gives true.
    /// </summary>
    public bool SendEvent(IEvent analyticsEvent) => !settings.areAnalyticsEnabled(options.IsDevelopment) || analyticsEvent switch
    {
        BusinessEvent sale => Send("af_purchase", new()
        {
            [ContentType] = sale.ItemType,
            [ContentId] = sale.ItemId,
            [Currency] = sale.Currency,
            ["af_quantity"] = "1",
            [Revenue] = sale.Price.ToString(CultureInfo.InvariantCulture),
        }),
        DesignEvent or ResourceEvent or LevelAchievedEvent or TutorialCompletionEvent or AchievementUnlockedEvent => false,
        CompleteRegistrationEvent => Send("af_complete_registration", []),
        RateEvent rate => Send("af_rate", new()
        {
            ["af_rating_value"] = rate.ratingValue.ToString(CultureInfo.CurrentCulture),
            [ContentType] = rate.contentType,
            [ContentId] = rate.contentId,
            ["af_max_rating_value"] = rate.maxRatingValue.ToString(CultureInfo.CurrentCulture),
        }),
        SocialShareEvent share => Send("af_share", new() { [Description] = share.description }),
        SocialInviteEvent invite => Send("af_invite", new() { [Description] = invite.description }),
        LoginEvent => Send("af_login", []),
        OpenedFromPushNotificationEvent => Send("af_opened_from_push_notification", []),
        AdWatchEvent watch => Send(watch.Name, new()
        {
            [Currency] = watch.Currency,
            [Revenue] = watch.Value.ToString("0.#####", CultureInfo.CurrentCulture),
            ["Precision"] = watch.Precision,
            ["AdNetwork"] = watch.AdNetwork,
            ["Country"] = watch.Country,
        }),
        _ => true,
    };

    void Start(string appId)
    {
        service.Initialize(attribution.AppKey, appId, callbacks);
        service.Start();
    }

    /// <summary>
    /// Returns true whatever becomes of the event, so that an arm of the switch can send and answer
    /// in one expression.
    /// </summary>
    bool Send(string name, Dictionary<string, string> values)
    {
        service.SendEvent(name, values);
        return true;
    }
}

/// <summary>The game's identifiers at the attribution service.</summary>
public sealed class AttributionSettings
{
    public string AndroidId { get; init; } = "";

    public string AppKey { get; init; } = "";

    public string AppleId { get; init; } = "";
}

/// <summary>Receives what the attribution service has found out. The game acts on none of it, so it is only logged.</summary>
public sealed class AttributionCallbackObject(IAttributionService service)
{
    /// <summary>
    /// The method's own name is the first argument of the log call, so renaming a callback also
    /// changes what the log shows.
    /// </summary>
    public void OnConversionDataSuccess(string payload) => service.Log(nameof(OnConversionDataSuccess), payload);

    public void OnConversionDataFail(string error) => service.Log(nameof(OnConversionDataFail), error);

    public void OnAppOpenAttribution(string payload) => service.Log(nameof(OnAppOpenAttribution), payload);

    public void OnAppOpenAttributionFailure(string error) => service.Log(nameof(OnAppOpenAttributionFailure), error);
}
