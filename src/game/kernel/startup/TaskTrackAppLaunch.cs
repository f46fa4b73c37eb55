/*
 * Sets the analytics user id on every run, and on a day's first session also sends the player's
 * resource amounts; nothing in the start-up graph waits for it as a boot step.
 */
namespace Orvanta.Core.Analytics;

/// <summary>Tells analytics who is playing, and what they own at the first session of a day.</summary>
public sealed class TaskTrackAppLaunch : Task
{
    [Inject]
    IAnalyticsProvider AnalyticsController { get; set; } = null!;

    [Inject]
    IGameStaticModel GameStaticModel { get; set; } = null!;

    [Inject]
    UserModel User { get; set; } = null!;

    [Inject]
    UserController UserController { get; set; } = null!;

    [Inject]
    AttributionAnalyticsProvider Attribution { get; set; } = null!;

    protected override void DoStart()
    {
        AnalyticsController.SetUserId(GameStaticModel.LocalUserId);
        if (User.isfirstSessionOfDay)
            Attribution.SendEvent(new DesignEvent("SESSION", ResourceAmounts(), Value: 0));
        Complete();
    }

    /// <summary>
    /// Maps each resource id to its amount as text, so an amount of 250 is sent as "250". The ids
    /// must be unique, or ToDictionary throws and the task fails.
    /// </summary>
    Dictionary<string, string> ResourceAmounts() =>
        GameStaticModel.Resources.ToDictionary(id => id, id => $"{UserController.GetResourceAmount(id)}");
}
