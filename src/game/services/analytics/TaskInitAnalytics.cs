namespace Orvanta.Core.Analytics;

/// <summary>Starts analytics, once however often the game restarts, and tells it whenever the player comes back.</summary>
public sealed class TaskInitAnalytics : Task, IApplicationListener
{
    [Inject]
    IAnalyticsProvider AnalyticsController { get; set; } = null!;

    void IApplicationListener.OnPauseChanged(bool isPaused)
    {
        if (!isPaused)
            AnalyticsController.Resume();
    }

    protected override void DoStart()
    {
        dontRunAgain = true;
        AnalyticsController.Initialize();
        Complete();
    }
}
