/*
 * Plays videos through the mediation service and passes its callbacks on to the ad system.
 * Initialize connects this object as the service's listener, so UserId and the callback properties
 * must be set before it. ShowVideo only starts a video; OnOpened to OnClosed then report its
 * steps, and OnClosed hands over the result. The reward flag is the state that links these calls.
 */
using Orvanta.Core.Analytics;
using Orvanta.Kinetra.Game;
using Orvanta.Messaging;

namespace Orvanta.Core.VideoAds;

/// <summary>Turns the callbacks of the mediation service into those of a provider, analytics events and events on the bus.</summary>
public sealed class AdMediationVideoProvider(
    IAdMediation service,
    AdMediationSettings settings,
    IAnalyticsProvider analytics,
    IMessageBus messageBus,
    Device device,
    GameOptions options,
    EngineLog log) : VideoAdProvider, IAdMediationListener, IDisposable
{
    const string RewardedVideoType = "Rewarded Video";
    const string Currency = "USD";

    bool isVideoAvailable;
    bool isVideoRewarded;

    public override EProvider AdProvider => EProvider.AdMediation;

    /// <summary>
    /// Either source is enough: the last reported change, or the service's own answer at this
    /// moment.
    /// </summary>
    public override bool IsVideoAvailable => isVideoAvailable || service.IsRewardedVideoAvailable;

    public override void Initialize() => service.Connect(new AdMediationSession(settings.gameId, UserId, options.IsDevelopment), this);

    public override void Dispose() => service.Disconnect();

    /// <summary>The service loads by itself, so this only answers how things stand.</summary>
    public override void PreloadVideo() => (IsVideoAvailable ? OnVideoReceivedAction : OnVideoNotReceivedAction)?.Invoke();

    public override bool ShowVideo()
    {
        if (!IsVideoAvailable)
        {
            // Goes the same way as a failure reported by the service, so the ad system hears of it
            // before this method returns false.
            OnShowFailed(EError.VideoNotLoaded);
            return false;
        }

        // Cleared before the service starts, or a video closed early would inherit the reward of
        // the one before.
        isVideoRewarded = false;
        service.ShowRewardedVideo();
        return true;
    }

    public override bool ShowOfferWall()
    {
        service.ShowOfferwall();
        return service.IsOfferwallAvailable;
    }

    public override bool IsOfferwallAvailable() => service.IsOfferwallAvailable;

    public override void OnApplicationPause(bool isPaused)
    {
        log.Info($"#Video# Application paused: {isPaused}");
        service.ReportPause(isPaused);
    }

    public void OnAvailabilityChanged(bool isAvailable)
    {
        // Only a gain is passed on. A loss just changes the flag, which the next IsVideoAvailable
        // or PreloadVideo reads.
        isVideoAvailable = isAvailable;
        if (!isAvailable)
            return;

        analytics.SendEvent(new DesignEvent("Received", Categories: ["Videos", service.Name, RewardedVideoType]));
        log.Info($"#Video# {service.Name} has a video.");
        OnVideoReceivedAction?.Invoke();
    }

    public void OnOpened()
    {
        Track("Opened");
        messageBus.Notify(new StartedVideo(RewardedVideoType));
    }

    public void OnStarted()
    {
        Track("Started");
        messageBus.Notify(new StartedVideo("Video"));
    }

    public void OnEnded()
    {
        Track("Ended");
        messageBus.Notify(new EndedVideo());
    }

    public void OnRewarded()
    {
        Track("Rewarded");
        messageBus.Notify(new RewardedVideo());
        // Only noted here; the ad system learns of it when the video closes, so the reward must be
        // reported before OnClosed.
        isVideoRewarded = true;
    }

    public void OnClosed()
    {
        messageBus.Notify(new ClosedVideo(RewardedVideoType));
        Track("Closed");
        log.Info($"#Video# {service.Name} has closed its video.");
        // The only place that reports a finished video. OnEnded doesn't, since the video's screen
        // is still open then.
        OnVideoFinishedAction?.Invoke(AdProvider.ToString(), isVideoRewarded);
    }

    public void OnShowFailed(EError error)
    {
        // A code that the enum doesn't name turns into its number, so 999 is sent as "999".
        analytics.SendEvent(new DesignEvent(error.ToString(), Categories: ["Video", service.Name, RewardedVideoType, "Failed"]));
        messageBus.Notify(new FailedVideo());
        log.Info($"#Video# {service.Name} can't show a video: {error}");
        OnVideoPlaybackFailed?.Invoke();
    }

    public void OnImpression(AdImpression? impression)
    {
        // The pattern also fails on null, so a missing impression sends nothing.
        if (impression is not var (revenue, precision, network, country, unit, instance))
            return;

        // One impression makes two events: this one carries the country and the device's ids, the
        // next one the service, ad unit and instance.
        analytics.SendEvent(
            new AdWatchEvent("ad_watch", Currency, revenue, precision, network, country, device.AdvertisingId, device.UniqueId));
        analytics.SendEvent(new AdImpressionEvent("ad_impression", service.Name, network, unit, instance, Currency, revenue));
    }

    /// <summary>
    /// Implemented explicitly, because the base class already has a callback property of this name.
    /// </summary>
    void IAdMediationListener.OnOfferwallOpened() => OnOfferwallOpened?.Invoke();

    void IAdMediationListener.OnOfferwallClosed() => OnOfferwallClosed?.Invoke();

    void Track(string step) => analytics.SendEvent(new DesignEvent(step, Categories: ["Video", service.Name, RewardedVideoType]));
}
