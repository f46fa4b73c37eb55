namespace Orvanta.Kinetra.Modules.Videos;

/// <summary>The one way to a rewarded video: it decides what counts as watched, and spares those who have bought their way out.</summary>
public interface IVideoService
{
    /// <summary>On this computer, ever.</summary>
    int TotalVideosWatched { get; }

    bool HasVideo { get; }

    bool HasNoAds { get; }

    /// <summary>The player has watched enough videos to be told that they can be skipped.</summary>
    bool HasNoAdsVisible { get; }

    void Initialize();

    void Dispose();

    /// <param name="context">Where the video was offered, for analytics.</param>
    void WatchVideo(string context, IVideoEventsListener listener);
}

/// <summary>Hears the outcome of the video that it asked for.</summary>
public interface IVideoEventsListener
{
    void OnVideoFinished();

    void OnVideoCanceled();

    void OnVideoError();
}

/// <summary>Hears of every outcome, whoever asked.</summary>
public interface IVideoEventsProxy
{
    /// <param name="totalVideosWatched">Today's count.</param>
    void OnVideoWatched(int totalVideosWatched);
}

public interface IVideoNoAdsService
{
    bool HasUnlockedNoAds();
}
