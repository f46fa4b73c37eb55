namespace Orvanta.Core.VideoAds;

/// <summary>Starts the ad services, and tells them whenever the window is minimized or restored.</summary>
public sealed class TaskInitVideoAds : Task, IApplicationListener
{
    [Inject]
    VideoAdSystem VideoAdSystem { get; set; } = null!;

    void IApplicationListener.OnPauseChanged(bool isPaused) => VideoAdSystem.OnApplicationPause(isPaused);

    protected override void DoStart()
    {
        VideoAdSystem.Initialize();
        Complete();
    }
}

/// <summary>Waits for the first answer of an ad service. That may take long, so no other task should depend on this one.</summary>
public sealed class TaskPreloadVideoAd : Task
{
    [Inject]
    VideoAdSystem VideoAdSystem { get; set; } = null!;

    protected override void DoStart() => VideoAdSystem.PreloadVideo(_ => Complete());
}
