/*
 * Stands between the offers in the menus and the ad system. WatchVideo remembers the listener and
 * the start time, and OnVideoShown later turns the ad system's answer into a finished or canceled
 * video. Players with the no-ads unlock skip the ad system altogether.
 */
using Orvanta.Core.VideoAds;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Videos;

/// <inheritdoc/>
public sealed class VideoService(
    VideoAdSystem videoSystem, ITimeService time, IVideoNoAdsService noAds, IVideoEventsProxy proxyListener, IPreferences preferences)
    : IVideoService
{
    /// <summary>After so many seconds a video counts, even if its service forgets to say so.</summary>
    public const int MIN_TIME_FOR_SUCCESS = 15;

    const string TotalKey = "TOTAL_VIDEOS_WATCHED";
    const int VideosBeforeNoAdsOffer = 10;

    IVideoEventsListener? listener;
    int videoStartTime;

    public int TotalVideosWatched => preferences.GetInt(TotalKey);

    public bool HasVideo => videoSystem.IsVideoAvailable();

    public bool HasNoAds => noAds.HasUnlockedNoAds();

    /// <summary>
    /// True from the 10th counted video on, until the unlock is owned.
    /// </summary>
    public bool HasNoAdsVisible => TotalVideosWatched >= VideosBeforeNoAdsOffer && !HasNoAds;

    public void Initialize() { }

    public void Dispose() => listener = null;

    public void WatchVideo(string context, IVideoEventsListener listener)
    {
        if (HasNoAds)
        {
            // Answers before WatchVideo returns, and raises neither the lasting total nor today's
            // count.
            listener.OnVideoFinished();
            return;
        }

        (this.listener, videoStartTime) = (listener, time.RealTime);
        // The listener and start time are stored first, because the ad system may answer inside
        // this call, for instance when ads are disabled.
        videoSystem.ShowVideo(context, OnVideoShown);
    }

    void OnVideoShown(bool isRewarded)
    {
        // An unrewarded video started at 1000 counts when it ends at 1015, but is canceled at
        // 1014. A video that fails at once also arrives as false, and so ends as canceled.
        if (isRewarded || time.RealTime - videoStartTime >= MIN_TIME_FOR_SUCCESS)
        {
            // Saved before the listener is told, so that a listener reading the total finds this
            // video in it.
            preferences.SetInt(TotalKey, TotalVideosWatched + 1);
            listener?.OnVideoFinished();
        }
        else
        {
            listener?.OnVideoCanceled();
        }
        proxyListener.OnVideoWatched(videoSystem.watchedVideos);
    }
}

/// <summary>One of the managers gets the rewards of videos without anybody watching them.</summary>
public sealed class VideoNoAdsService(IManagerService managers) : IVideoNoAdsService
{
    public bool HasUnlockedNoAds() => managers.HasManager(ManagersService.NO_ADS_MANAGER);
}

/// <summary>Nothing in the studio depends on the number of videos.</summary>
public sealed class VideoEventsProxy : IVideoEventsProxy
{
    public void OnVideoWatched(int totalVideosWatched) { }
}
