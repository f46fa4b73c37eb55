/*
 * Checks that researches form chains with a beginning, can be paid for, and grant bonuses that
 * lead somewhere, and that locked campaigns and themes can be opened by one. The link runs from a
 * research through its Bonus to a record of bonuses, and from there through type and externalId to
 * the record that is opened. BonusesFindTheirTargets follows the last step, CanBeResearched the
 * whole way. Count and Numbers read lists and treat a missing one as empty.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on researches, on the bonuses that they grant, and on the campaigns and managers that help a studio grow.</summary>
static class ResearchRules
{
    /// <summary>The kinds of bonus that open or raise a record, and where that record is written.</summary>
    static readonly Dictionary<string, string> Targets = new()
    {
        ["UNLOCK_THEMATIC"] = "thematics",
        ["LEVEL_UP_THEMATIC"] = "thematics",
        ["UNLOCK_GENRE"] = "genres",
        ["UNLOCK_CAMPAIGN"] = "campaigns",
        ["UNLOCK_ZONE"] = "zones",
        ["PREMIUM_UPGRADE"] = "zones",
    };

    /// <summary>
    /// Kinds of bonus that name no record, so their externalId isn't checked. A new kind belongs
    /// either here or in Targets, as the two together are the types allowed.
    /// </summary>
    static readonly string[] Amounts =
        ["CONTACT_LIST", "BLOCKBUSTER_CAPACITY", "FOCUS_POINTS", "INCREASE_STUDIO_QUALITY", "TICKET_PRICE", "ROYALTIES_UP"];

    /// <summary>
    /// Has to come after Targets and Amounts, whose contents are copied into a rule while this list
    /// is built.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        Refers("investigations", "Bonus", "bonuses"),
        Refers("investigations", "previousInvestigation", "investigations", orWords: ""),
        OneOf("investigations", "type", "ECONOMY", "MOVIES", "BUILDING"),
        OneOf("investigations", "currencyType", "MONEY", "GEMS"),
        AtLeast(0, "investigations", "LevelUpCost", "LevelUpTime", "ideaPointsCost"),
        Record("investigations", "LevelUpCost", "needs prices for levels 0 and 1", research => Count(research, "LevelUpCost") > 1),
        SameLength("investigations", "LevelUpCost", "LevelUpTime"),
        Record("investigations", "ideaPointsCost", "needs one entry less than LevelUpCost",
            research => Count(research, "ideaPointsCost") == Count(research, "LevelUpCost") - 1),
        ChainsHaveABeginning,
        IdeaPointsCanBeSavedUp,

        OneOf("bonuses", "type", [.. Targets.Keys, .. Amounts]),
        Record("bonuses", "bonus", "needs a value", bonus => Count(bonus, "bonus") > 0),
        BonusesFindTheirTargets,

        AtLeast(0, "campaigns", "baseCost", "baseDuration", "baseHype"),
        OneOf("campaigns", "type", "MAGAZINE", "NEWSPAPER", "RADIO", "TELEVISION"),
        CanBeResearched("campaigns", "UNLOCK_CAMPAIGN", "unlockedByDefault", "must be true",
            campaign => (bool?)campaign["unlockedByDefault"] == true),
        CanBeResearched("thematics", "UNLOCK_THEMATIC", "initialLevel", "must be above 0", theme => (int?)theme["initialLevel"] > 0),

        OneOf("managers", "type",
            "CASH_AFK", "INSTA_CASH_BUFF", "LONG_TERM_CASH_BUFF", "ACTOR_SCORE_BUFF", "DIRECTOR_SCORE_BUFF", "NO_ADS"),
    ];

    static IEnumerable<string> ChainsHaveABeginning(GameContent content)
    {
        // The ids must be distinct, as ToDictionary throws on a repeated one. A research without a
        // predecessor gets an empty text, which ends its chain.
        var previous = content.Records("investigations")
            .ToDictionary(entry => entry.Id, entry => (string?)entry.Record["previousInvestigation"] ?? "");
        // Starts from each research in turn, so one that merely leads into a circle is reported as
        // well as those within it.
        foreach (var id in previous.Keys)
        {
            var (at, seen) = (id, new HashSet<string>());
            // Stops at an id that is no research, or at one already seen. With A after B and B
            // after A, the walk from A returns to A, and seen.Add refuses it.
            while (previous.ContainsKey(at) && seen.Add(at))
                at = previous[at];
            // If the place reached is still a known research, only a repetition can have ended the
            // walk. A misspelt predecessor ends it too, but is left to Refers.
            if (previous.ContainsKey(at))
                yield return Fault("investigations", id, "previousInvestigation", "leads in a circle");
        }
    }

    /// <summary>A studio holds no more idea points than all prices in money add up to.</summary>
    static IEnumerable<string> IdeaPointsCanBeSavedUp(GameContent content)
    {
        // The limit spans all researches, so it is worked out before the rule for single records
        // is made and run. With LevelUpCost [0,100] and [0,250] it is 350, and a price of 400 idea
        // points is reported.
        var limit = content.Records("investigations").Sum(entry => Numbers(entry.Record, "LevelUpCost").Sum());
        return Record("investigations", "ideaPointsCost", "must not exceed the sum of all LevelUpCost, which is the most a studio can hold",
            research => Numbers(research, "ideaPointsCost").All(price => price <= limit))(content);
    }

    /// <summary>
    /// For the kinds in Amounts the lookup gives null, and the bonus is passed over.
    /// </summary>
    static IEnumerable<string> BonusesFindTheirTargets(GameContent content) =>
        from entry in content.Records("bonuses")
        let kind = Targets.GetValueOrDefault((string?)entry.Record["type"] ?? "")
        let target = (string?)entry.Record["externalId"] ?? ""
        where kind is not null && !content.Has(kind, target)
        select Fault("bonuses", entry.Id, "externalId", $"names \"{target}\", which {kind}.json lacks");

    /// <summary>What is locked at first needs a research whose bonus opens it.</summary>
    static ContentRule CanBeResearched(string kind, string bonusType, string field, string demand, Func<JObject, bool> isOpen) => content =>
    {
        // A bonus counts only if a research grants it; one that merely stands in the file opens
        // nothing.
        var granted = content.Records("investigations").Select(research => (string?)research.Record["Bonus"]).ToHashSet();
        var opened = content.Records("bonuses")
            .Where(bonus => granted.Contains(bonus.Id) && (string?)bonus.Record["type"] == bonusType)
            .Select(bonus => (string?)bonus.Record["externalId"])
            .ToHashSet();
        // What is open from the start needs no research. A theme with initialLevel 0 is reported
        // unless a granted UNLOCK_THEMATIC names its id.
        return from entry in content.Records(kind)
               where !isOpen(entry.Record) && !opened.Contains(entry.Id)
               select Fault(kind, entry.Id, field, $"{demand}, since no research opens it");
    };

    static int Count(JObject record, string field) => (record[field] as JArray)?.Count ?? 0;

    static IEnumerable<double> Numbers(JObject record, string field) =>
        (record[field] as JArray ?? []).Select(value => (double)value);
}
