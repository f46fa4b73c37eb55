/*
 * Decides whether a rewarded video may run and asks the providers to play it. Initialize must come
 * first: it reads the provider order and connects the reports. ShowVideo checks the configuration,
 * the daily cap and whether a video is running, then tries the providers in turn; its callback is
 * answered when the provider reports the end, or at once if none can show. The count of the day
 * and the date it belongs to are kept in the preferences, so they outlast a restart.
 */
using orvanta.coreserver.controllers;
using Orvanta.Core.Analytics;
using static Orvanta.Core.Analytics.VideoAdEvent;

namespace Orvanta.Core.VideoAds;

/// <summary>Plays rewarded videos, one at a time and up to a daily cap, from the first provider that has one.</summary>
public sealed partial class VideoAdSystem(
    VideoAdProvider[] adProviders,
    UserModel user,
    IGameStaticModel gameData,
    ServerTimeController serverTime,
    IAnalyticsProvider analytics,
    IPreferences preferences,
    EngineLog log)
{
    const string KEY_WATCHED_VIDEOS = "VideoAdSystem_watchedVideos";
    const string KEY_LAST_WATCHED_VIDEOS_RESET_DATE = "VideoAdSystem_lastWatchedVideosResetDate";

    EProvider[] adProvidersOrder = [];
    Action<bool>? onVideoReceivedAction;
    Action<bool>? onVideoShownAction;
    Action? onOfferwallOpenedAction;
    Action? onOfferwallClosedAction;
    /// <summary>
    /// Replies of both kinds since the last preload began.
    /// </summary>
    int adProviderReplies;
    bool adProviderTracked;
    bool showingVideo;
    /// <summary>
    /// Kept because the analytics events for a watched or canceled video are sent after ShowVideo
    /// has returned.
    /// </summary>
    string context = "";

    /// <summary>Today's closed videos, rewarded or not.</summary>
    public int watchedVideos
    {
        get => preferences.GetInt(KEY_WATCHED_VIDEOS);
        private set => preferences.SetInt(KEY_WATCHED_VIDEOS, value);
    }

    ConfigurationStaticModel Configuration => gameData.GetConfiguration()!;

    /// <summary>
    /// Follows the configured order, not that of the array, and leaves out providers whose kind
    /// isn't listed.
    /// </summary>
    IEnumerable<VideoAdProvider> OrderedProviders =>
        adProvidersOrder.SelectMany(kind => adProviders.Where(provider => provider.AdProvider == kind));

    public void Initialize()
    {
        Log("Video system initializating...");
        ResetCountOnNewDay();
        // Names that the enum doesn't know come back as MaxServiceId and are dropped, so the game
        // data may list networks that this build lacks.
        adProvidersOrder = [.. Configuration.video_ad_providers_order.Select(ToProvider).Where(kind => kind != EProvider.MaxServiceId)];
        foreach (var provider in adProviders)
        {
            // The id and the callbacks are set before Initialize, because a provider may use the
            // id to open its session and may report as soon as it is connected.
            provider.UserId = user.id_user;
            ListenTo(provider);
            provider.Initialize();
        }
        Log("Video system initialization DONE.");
    }

    public bool IsMaxWatchedVideosReached()
    {
        ResetCountOnNewDay();
        // With a cap of 3, counts 0 to 2 let another video through and 3 stops it. Canceled and
        // failed videos don't raise the count.
        return watchedVideos >= Configuration.max_daily_video_ads;
    }

    public bool IsVideoAvailable() => !IsMaxWatchedVideosReached() && Array.Exists(adProviders, provider => provider.IsVideoAvailable);

    public void PreloadVideo(Action<bool>? onVideoReceived)
    {
        Log("Preloading video.");
        if (!Configuration.video_ads_enabled)
        {
            Log("Canceling video preload. Video Ads are disabled in the config file.");
            onVideoReceived?.Invoke(false);
            return;
        }

        (adProviderTracked, adProviderReplies) = (false, 0);
        if (IsMaxWatchedVideosReached())
        {
            Log("Unable to preload videos. Max videos reached.");
            onVideoReceived?.Invoke(false);
            return;
        }

        // Stored before the providers are asked, since they may reply inside PreloadVideo. The
        // first reply answers it, and later ones find nothing pending.
        onVideoReceivedAction = onVideoReceived;
        Log("Trying to preload videos for each provider.");
        foreach (var provider in adProviders)
            provider.PreloadVideo();
    }

    /// <param name="context">Where the video was offered, for analytics.</param>
    /// <param name="onVideoShown">Called once, with whether the reward was granted; never if another video is running.</param>
    public void ShowVideo(string context, Action<bool>? onVideoShown)
    {
        Log("Trying to show video");
        if (!Configuration.video_ads_enabled)
        {
            Log("Canceling visualization. Video Ads are disabled in the config file.");
            onVideoShown?.Invoke(false);
            return;
        }

        if (IsMaxWatchedVideosReached())
        {
            Log("Canceling visualization. Max videos reached as configured in the config file.");
            // Uses the parameter, because the field isn't set yet and may still name an earlier
            // offer.
            Track(VIDEO_AD_EVENT_ACTION.MaxVideos, context);
            onVideoShown?.Invoke(false);
            return;
        }

        this.context = context;
        if (showingVideo)
        {
            Log("Canceling visualization. Already showing a video.");
            return;
        }

        (showingVideo, onVideoShownAction) = (true, onVideoShown);
        // The flag and the callback are set by now, because a provider can report a failure while
        // it is being asked.
        if (TryToShow())
            return;
        showingVideo = false;
        // Does nothing if such a failure has already answered the callback, so the caller hears
        // false only once.
        Answer(ref onVideoShownAction, false);
    }

    public bool ShowOfferwall(Action? onOfferwallOpened, Action? onOfferwallClosed)
    {
        (onOfferwallOpenedAction, onOfferwallClosedAction) = (onOfferwallOpened, onOfferwallClosed);
        // Stops at the first provider that returns true. Without a configured order nobody is
        // asked and the result is false.
        return OrderedProviders.Any(provider => provider.ShowOfferWall());
    }

    public bool IsOfferwallAvailable() => OrderedProviders.Any(provider => provider.IsOfferwallAvailable());

    public void OnApplicationPause(bool isPaused)
    {
        foreach (var provider in adProviders)
            provider.OnApplicationPause(isPaused);
    }

    /// <summary>Forgets the callback first, so that a provider's second report can't earn a second reward.</summary>
    static void Answer(ref Action<bool>? pending, bool outcome)
    {
        var callback = pending;
        // Emptied before the call, so that a callback which starts another video or preload can
        // store a new one here without losing it.
        pending = null;
        callback?.Invoke(outcome);
    }

    /// <summary>
    /// The name must match exactly, including its case: "AdMediation" is found, while "admediation"
    /// gives MaxServiceId.
    /// </summary>
    static EProvider ToProvider(string name) =>
        Enum.IsDefined(typeof(EProvider), name) ? Enum.Parse<EProvider>(name) : EProvider.MaxServiceId;

    bool TryToShow()
    {
        var hasOrder = adProvidersOrder.Length > 0;
        Log(hasOrder ? "Showing video in server order." : "Showing video in default order.");
        // Any stops at the first provider that starts a video, so the ones after it aren't asked.
        // Without an order from the server, the array's own order is used.
        return (hasOrder ? OrderedProviders : adProviders).Any(provider => provider.ShowVideo());
    }

    void ResetCountOnNewDay()
    {
        var now = serverTime.Time;
        if (!preferences.Has(KEY_LAST_WATCHED_VIDEOS_RESET_DATE))
            preferences.SetInt(KEY_LAST_WATCHED_VIDEOS_RESET_DATE, now);
        // Compares calendar dates, not 24 hours: a count stamped at 23:50 is cleared at 00:10. On
        // the first run the date has just been stored, so the count stays as it is.
        if (preferences.GetInt(KEY_LAST_WATCHED_VIDEOS_RESET_DATE).ToDate().Date == now.ToDate().Date)
            return;

        preferences.SetInt(KEY_LAST_WATCHED_VIDEOS_RESET_DATE, now);
        watchedVideos = 0;
    }

    void Track(VIDEO_AD_EVENT_ACTION action, string zone = "", string provider = "") =>
        analytics.SendEvent(new VideoAdEvent(action, zone, provider));

    void Log(string line) => log.Info("#Video# " + line);
}
