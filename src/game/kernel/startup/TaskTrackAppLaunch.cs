namespace Orvanta.Core.Analytics;

/// <summary>Tells those who count players who has come.</summary>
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
