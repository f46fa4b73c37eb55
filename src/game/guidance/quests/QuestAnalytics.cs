/*
 * Reports a claimed quest to the analytics provider, as the quest systems do once a claim has gone
 * through.
 */
using Orvanta.Core.Analytics;

namespace Orvanta.Core.Game.Base.Model.Quests;

static class QuestAnalytics
{
    /// <summary>One event for the claim, then one for each reward.</summary>
    public static void SendQuestClaimedAnalyticsEvent(this IAnalyticsProvider analytics, QuestStaticModel template)
    {
        analytics.SendEvent(new DesignEvent(template.id, new Dictionary<string, string>(), ["Quests", "Claimed"]));
        // Zip ends with the shorter list, so a resource without an amount sends no event.
        foreach (var (resource, amount) in template.reward_resource.Zip(template.reward_amount))
            analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Addition, "Quest", template.id, amount, resource));
    }
}
