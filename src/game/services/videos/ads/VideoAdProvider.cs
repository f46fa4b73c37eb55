namespace Orvanta.Core.VideoAds;

/// <summary>The kinds of ad service, by the names that the game data uses. 0 to 4 belong to networks that we don't use.</summary>
public enum EProvider { None = -1, AdMediation = 5, MaxServiceId = 6 }

public interface IVideoAdProvider
{
    EProvider AdProvider { get; }

    string UserId { set; }

    bool IsVideoAvailable { get; }

    void Initialize();

    void Dispose();

    void PreloadVideo();

    /// <summary>False when this provider has nothing to show.</summary>
    bool ShowVideo();
}

/// <summary>Wraps one outside ad service for the <see cref="VideoAdSystem"/>, which sets the callbacks.</summary>
public abstract class VideoAdProvider : IVideoAdProvider
{
    public abstract EProvider AdProvider { get; }

    public string UserId { protected get; set; } = "";

    public abstract bool IsVideoAvailable { get; }

    public Action? OnVideoReceivedAction { get; set; }

    public Action? OnVideoNotReceivedAction { get; set; }

    /// <summary>The video has been closed: the provider's name, and whether the reward was granted.</summary>
    public Action<string, bool>? OnVideoFinishedAction { get; set; }

    public Action? OnVideoCanceledAction { get; set; }

    public Action? OnVideoPlaybackFailed { get; set; }

    public Action? OnOfferwallOpened { get; set; }

    public Action? OnOfferwallClosed { get; set; }

    public abstract void Initialize();

    public abstract void Dispose();

    public abstract void PreloadVideo();

    public abstract bool ShowVideo();

    public abstract bool ShowOfferWall();

    public abstract bool IsOfferwallAvailable();

    public abstract void OnApplicationPause(bool isPaused);
}
