using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on quests and their groups.</summary>
static class QuestRules
{
    public static readonly ContentRule[] All =
    [
        Needs("questGroups", "NEW_QUEST_GROUP_MAIN"),
        Refers("questGroups", "quests", to: "quests"),
        Refers("quests", "reward_resource", to: "resources", "gold"),
        SameLength("quests", "reward_resource", "reward_amount"),
        SameLength("quests", "goal_value", "goal_check", "goal_context", "goal_parameter"),
        OneOf("quests", "goal_check", "CHECK_STATISTIC"),
        OneOf("quests", "goal_context", "GLOBAL", "QUEST"),
        Above(0, "quests", "goal_value", "reward_amount"),
        Gives("quests", "description", "reward_resource", "format_fields"),
    ];
}
