/*
 * Checks events, the options that answer them and the rewards that options bring, as ContentRule
 * delegates gathered in All. Factories of ContentRules cover single records;
 * EveryEventCanBeAnswered follows the ids from event to option to reward, with the small helpers
 * at the end reading the fields.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what may happen on a film set, on the player's answers, and on what comes of them.</summary>
static class SpecialEventRules
{
    const string Events = "specialEvents", Options = "specialEventOptions", Rewards = "specialEventRewards";

    /// <summary>The popup of an outcome has room for so many.</summary>
    const int MostRewards = 4;

    /// <summary>
    /// Types 1 to 7 are accepted; 4 and 6 are named because further checks depend on them.
    /// </summary>
    const int Money = 4, ResourcePoints = 6, LastRewardType = 7;

    /// <summary>
    /// The rule on externalId lets other reward types through untested. For type 6 the spelling
    /// must match exactly: "all" passes, "ALL" fails.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        Refers(Events, "options", to: Options),
        EveryEventCanBeAnswered,

        SameLength(Options, "prerequisites", "prerequisitesValues"),
        Refers(Options, "rewards", to: Rewards),
        Record(Options, "rewards", $"must not name more than {MostRewards}",
            option => option["rewards"] is not JArray { Count: > MostRewards }),

        Every(Rewards, "rewardType", $"must be a number from 1 to {LastRewardType}", type => (int)type is >= 1 and <= LastRewardType),
        Record(Rewards, "flatValue", "or percentValue must be given",
            reward => reward["flatValue"] is not null || reward["percentValue"] is not null),
        Record(Rewards, "externalId", "must be all, PHOTO, SOUND, SCRIPT or FX in a reward of resource points", reward =>
            !Is(ResourcePoints, reward) || (string?)reward["externalId"] is "all" or "PHOTO" or "SOUND" or "SCRIPT" or "FX"),
    ];

    /// <summary>Also by a new studio without money.</summary>
    static IEnumerable<string> EveryEventCanBeAnswered(GameContent content)
    {
        // Works backwards from the rewards, so that each option and event needs just a set lookup.
        var costs = content.Records(Rewards).Where(reward => IsCost(reward.Record)).Select(reward => reward.Id).ToHashSet();
        var free = content.Records(Options)
            .Where(option => !Names(option.Record, "prerequisites").Any() && !costs.Overlaps(Names(option.Record, "rewards")))
            .Select(option => option.Id)
            .ToHashSet();
        // An event fails if one option has a prerequisite and its other one a reward of type 4
        // with percentValue -10; a third option with neither saves it. An event without options
        // overlaps nothing, and fails too.
        return from entry in content.Records(Events)
               where !free.Overlaps(Names(entry.Record, "options"))
               select Fault(Events, entry.Id, "options", "needs one without prerequisites that costs no money");
    }

    static bool Is(int rewardType, JObject reward) => (int?)reward["rewardType"] == rewardType;

    /// <summary>
    /// A missing percentValue compares as false, so such a reward doesn't count as a cost.
    /// </summary>
    static bool IsCost(JObject reward) => Is(Money, reward) && (double?)reward["percentValue"] < 0;

    /// <summary>
    /// A missing field gives an empty sequence, which callers treat like an empty list.
    /// </summary>
    static IEnumerable<string> Names(JObject record, string field) => record[field]?.Select(name => name.ToString()) ?? [];
}
