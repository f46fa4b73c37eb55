/*
 * Checks that quests refer to things that exist, that their parallel lists match, and that their
 * goals can be reached. GoalsCanBeReached pairs each goal_parameter with its goal_value and asks
 * HighestValue for the limit.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on quests and their groups.</summary>
static class QuestRules
{
    /// <summary>
    /// The entries of the goal lists belong together by position. SameLength is needed because the
    /// pairing in GoalsCanBeReached drops whatever has no partner.
    /// </summary>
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
        GoalsCanBeReached,
    ];

    /// <summary>A goal that can't be reached would hold one of the three places for ever.</summary>
    static IEnumerable<string> GoalsCanBeReached(GameContent content)
        => from quest in content.Records("quests")
           from goal in Values(quest.Record["goal_parameter"] ?? new JArray()).Zip(Values(quest.Record["goal_value"] ?? new JArray()))
           where (int)goal.Second > HighestValue(content, $"{goal.First}")
           select Fault("quests", quest.Id, "goal_value", $"asks for {goal.First} {goal.Second}, which no studio reaches");

    /// <summary>
    /// For a building whose maxLevel is 5, a goal of 6 is a fault. An unknown building gives 0, so
    /// any goal above that is reported. Statistics without a known limit get int.MaxValue, which no
    /// goal exceeds.
    /// </summary>
    static int HighestValue(GameContent content, string statistic) => statistic switch
    {
        "FILM_RELEASE_NOTE_AMOUNT" => 10,
        "FILM_DEPARTAMENT_AMOUNT" => content.Records("filmResources").Count(),
        "TOTAL_INVESTIGATIONS_RESEARCHED_AMOUNT" => content.Records("investigations").Count(),
        _ when statistic.EndsWith("_LVL", StringComparison.Ordinal) && !statistic.Contains("_UPGRADE_") =>
            (int?)content.Records("zones").FirstOrDefault(zone => zone.Id + "_LVL" == statistic).Record?["maxLevel"] ?? 0,
        _ => int.MaxValue,
    };
}
