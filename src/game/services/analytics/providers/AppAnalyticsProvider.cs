/*
 * Turns game events into named events of the app-analytics service. SendEvent picks name and
 * parameters by the event's type, and types without a case count as taken though nothing is sent.
 * Both helpers end in TrySend, which logs an exception instead of letting it reach the caller.
 */
namespace Orvanta.Core.Analytics;

/// <summary>Reports purchases, videos and finished tutorials to the app-analytics service. Until initialized, it refuses all.</summary>
public sealed class AppAnalyticsProvider(IAppAnalyticsService service) : IAnalyticsProvider
{
    public bool IsInitialized { get; private set; }

    public void Initialize() => IsInitialized = true;

    /// <summary>
    /// Printed must stay above the general video case, which would otherwise catch it. There, Saw
    /// in zone "Shop" from provider "X" becomes V_Saw_X_Shop_VIDEO, and NoVideos becomes
    /// V_NoVideos_Stat_VIDEO whatever the zone.
    /// </summary>
    public bool SendEvent(IEvent analyticsEvent) => IsInitialized && analyticsEvent switch
    {
        // Dashboards know the name in this spelling.
        BusinessEvent sale => TrySend($"BUSSINESS_{sale.ItemType}_{sale.PlainItemId}"),
        VideoAdEvent { action: VideoAdEvent.VIDEO_AD_EVENT_ACTION.Printed } => TrySend("AD_IMPRESSION"),
        VideoAdEvent video => TrySend("V_" + string.Join('_', video.NameParts(anyZone: "Stat"))),
        TutorialCompletionEvent => TrySend("TUTORIAL_COMPLETE"),
        AdWatchEvent watch => Send(watch.Name, new()
        {
            ["currency"] = watch.Currency,
            ["value"] = watch.Value,
            ["source"] = watch.Precision,
            ["ad_network_click_id"] = watch.AdNetwork,
            ["location"] = watch.Country,
            ["item_id"] = watch.IDFA,
            ["item_location_id"] = watch.IDFV,
        }),
        AdImpressionEvent impression => Send(impression.Name, new()
        {
            ["ad_platform"] = impression.AdPlatform,
            ["ad_source"] = impression.AdSource,
            ["ad_unit_name"] = impression.AdUnit,
            ["ad_format"] = impression.AdFormat,
            ["currency"] = impression.Currency,
            ["value"] = impression.Value,
        }),
        _ => true,
    };

    /// <summary>
    /// Drops the result of TrySend, so a failed advertisement event shows up in the log but not as
    /// a refusal.
    /// </summary>
    bool Send(string name, Dictionary<string, object> parameters)
    {
        TrySend(name, parameters);
        return true;
    }

    bool TrySend(string name, Dictionary<string, object>? parameters = null)
    {
        try
        {
            service.LogEvent(name, parameters);
            return true;
        }
        catch (Exception error)
        {
            // Caught here so that AnalyticsController can go on to the providers that come after
            // this one.
            Debug.LogException(error);
            return false;
        }
    }
}
