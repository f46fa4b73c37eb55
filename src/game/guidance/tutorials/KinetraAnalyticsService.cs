/*
 * Turns a tutorial's start, steps and finish into design events, all passed to the provider by
 * Send. Step "3" of Tutorial01, for example, is sent under the name "3" with the categories
 * Tutorial, Tutorial01 and Steps.
 */
using Orvanta.Core.Analytics;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Reports how far players get in the tutorials.</summary>
public sealed class KinetraAnalyticsService(IAnalyticsProvider analytics)
{
    const string Category = "Tutorial";

    public void SendTutorialStartedAnalytic(string tutorialId) => Send("Start", Category, tutorialId);

    public void SendTutorialFinishedAnalytic(string tutorialId) => Send("Finish", Category, tutorialId);

    public void SendTutorialStepCompletedAnalytic(string tutorialId, string step) => Send(step, Category, tutorialId, "Steps");

    void Send(string name, params string[] categories) => analytics.SendEvent(new DesignEvent(name, Categories: categories));
}
