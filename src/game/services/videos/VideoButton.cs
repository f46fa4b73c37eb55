using Orvanta.Core;
using Orvanta.Kinetra.Modules.Videos;

namespace Orvanta.Kinetra.UI;

/// <summary>The button of every offer to watch a video: it shows whether there is one, plays it, and tells its owner the outcome.</summary>
public sealed partial class VideoButton : ButtonBase, IVideoEventsListener, IWidget
{
    const float REFRESH_TIME = .5f;

    UIObject noAdsLockedGroup = null!;
    UIObject videoAvailableGroup = null!;
    UIObject noVideoAvailableGroup = null!;
    UIObject noAdsUnlockedGroup = null!;
    Label videoLabel = null!;
    float refreshDelay;
    string context = "";

    public event Action? onVideoWatched;

    public event Action? onVideoCanceled;

    public event Action? onVideoError;

    /// <summary>False keeps the button gray although there is a video: its owner has nothing to give for it.</summary>
    public bool HasReward { get; set; } = true;

    /// <summary>From the click until the owner has heard the outcome.</summary>
    public bool IsWatching { get; private set; }

    [Inject]
    IVideoService VideoService { get; set; } = null!;

    [Inject]
    UISystem UISystem { get; set; } = null!;

    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    /// <param name="context">Names the offer in analytics.</param>
    public void SetData(string context) => this.context = context;

    public void SetVideoLabel(string label) => videoLabel.Text = label;

    public void Refresh()
    {
        var hasNoAds = VideoService.HasNoAds;
        var canWatch = hasNoAds || VideoService.HasVideo;
        noAdsLockedGroup.IsActive = !hasNoAds;
        videoAvailableGroup.IsActive = canWatch && !hasNoAds;
        noVideoAvailableGroup.IsActive = !canWatch;
        noAdsUnlockedGroup.IsActive = hasNoAds;
        videoLabel.Object.IsActive = canWatch;
        if (Interactable != (canWatch && HasReward))
            Interactable = !Interactable;
    }

    public void Tick(float deltaTime)
    {
        refreshDelay -= deltaTime;
        if (refreshDelay >= 0)
            return;
        refreshDelay = REFRESH_TIME;
        Refresh();
    }

    public void SubscribeToEvents()
    {
        UnSubscribeToEvents();
        onClick += WatchVideo;
    }

    public void UnSubscribeToEvents() => onClick -= WatchVideo;

    public void OnVideoFinished() => AfterLoadingPopup(() => onVideoWatched?.Invoke());

    public void OnVideoCanceled() => AfterLoadingPopup(() => onVideoCanceled?.Invoke());

    public void OnVideoError() => AfterLoadingPopup(() => onVideoError?.Invoke());

    protected override void InitializeInternal() => refreshDelay = REFRESH_TIME;

    protected override void DisposeInternal() => (onVideoWatched, onVideoCanceled, onVideoError) = (null, null, null);

    void WatchVideo()
    {
        IsWatching = true;
        VideoService.WatchVideo(context, this);
    }

    void AfterLoadingPopup(Action tell)
    {
        if (UISystem.TopMostMenu is UI.LoadingPopup)
            LoadingPopup.Hide().OnComplete(End);
        else
            End();

        void End()
        {
            tell();
            IsWatching = false;
        }
    }
}
