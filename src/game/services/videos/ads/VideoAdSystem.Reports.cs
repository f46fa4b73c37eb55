/*
 * Handles what the providers report and answers the callbacks that PreloadVideo and ShowVideo have
 * stored. ListenTo connects each provider during Initialize. Reports on availability answer the
 * preload callback, while finished, canceled and failed videos all go through EndVideo, which
 * loads the next video and then answers the show callback.
 */
using Orvanta.Core.Analytics;
using static Orvanta.Core.Analytics.VideoAdEvent;

namespace Orvanta.Core.VideoAds;

/// <content>What the providers report.</content>
partial class VideoAdSystem
{
    void ListenTo(VideoAdProvider provider)
    {
        provider.OnVideoReceivedAction = OnVideoReceived;
        provider.OnVideoNotReceivedAction = OnVideoNotReceived;
        provider.OnVideoFinishedAction = OnVideoFinished;
        provider.OnVideoCanceledAction = OnVideoCanceled;
        provider.OnVideoPlaybackFailed = OnVideoPlaybackFailed;
        // The lambda reads the field when the offerwall opens, so it finds the callback of the
        // latest ShowOfferwall, not the null of the time of connecting.
        provider.OnOfferwallOpened = () => OnOfferwallChanged("Offerwall opened", "OfferwallOpened", onOfferwallOpenedAction);
        provider.OnOfferwallClosed = () => OnOfferwallChanged("Offerwall closed", "OfferwallClosed", onOfferwallClosedAction);
    }

    void OnVideoReceived()
    {
        Log("Received new video.");
        showingVideo = false;
        adProviderReplies++;
        TrackAvailability(VIDEO_AD_EVENT_ACTION.Available);
        Answer(ref onVideoReceivedAction, true);
    }

    void OnVideoNotReceived()
    {
        Log("Recived NO new video.");
        // Only the last reply can mean that there are no videos: with two providers, the first
        // refusal tracks nothing. If one of them had a video, Available has been tracked and this
        // event is dropped.
        if (++adProviderReplies == adProviders.Length)
            TrackAvailability(VIDEO_AD_EVENT_ACTION.NoVideos);
        if (!showingVideo)
        {
            Answer(ref onVideoReceivedAction, false);
            return;
        }

        (showingVideo, onVideoReceivedAction) = (false, null);
        Answer(ref onVideoShownAction, false);
    }

    void OnVideoFinished(string provider, bool isRewarded)
    {
        Log($"Video has finished. Rewarded: {isRewarded}");
        Track(VIDEO_AD_EVENT_ACTION.Saw, context, provider);
        // Raised before EndVideo, so that both the cap check of the next preload and the show
        // callback see the new count.
        watchedVideos++;
        EndVideo("finishing one", isRewarded);
    }

    void OnVideoCanceled()
    {
        Log("Video has been canceled by the user.");
        Track(VIDEO_AD_EVENT_ACTION.Cancelled, context);
        EndVideo("canceling one", isRewarded: false);
    }

    void OnVideoPlaybackFailed()
    {
        Log("Video failed to be shown.");
        EndVideo("failing to show the previous one", isRewarded: false);
    }

    void OnOfferwallChanged(string line, string eventName, Action? callback)
    {
        Log(line);
        analytics.SendEvent(new DesignEvent(eventName, new Dictionary<string, string>(), ["Offerwall"]));
        callback?.Invoke();
    }

    void EndVideo(string how, bool isRewarded)
    {
        // Must be cleared before the preload. A provider may reply inside PreloadVideo that it has
        // no video, and OnVideoNotReceived would then take this one for still running and answer
        // its callback with false, losing the reward.
        showingVideo = false;
        Log($"Preloading the next video after {how}.");
        PreloadVideo(null);
        Answer(ref onVideoShownAction, isRewarded);
    }

    /// <summary>Once for each preload.</summary>
    void TrackAvailability(VIDEO_AD_EVENT_ACTION action)
    {
        if (adProviderTracked)
            return;
        adProviderTracked = true;
        Track(action);
    }
}
