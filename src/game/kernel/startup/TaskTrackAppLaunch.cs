namespace Orvanta.Core.Analytics;

/// <summary>Reports the launch and the user id to analytics.</summary>
public sealed class TaskTrackAppLaunch : Task
{
    [Inject]
    IAnalyticsProvider AnalyticsController { get; set; } = null!;

    [Inject]
    IGameStaticModel GameStaticModel { get; set; } = null!;

    protected override void DoStart()
    {
        AnalyticsController.SetUserId(GameStaticModel.LocalUserId);
        Complete();
    }
}
