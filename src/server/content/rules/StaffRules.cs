/*
 * Checks people, drafts, thematics and actorAnimations through the ContentRule delegates in All.
 * Drafts of type REGULAR must offer both actors and directors, and the others the one kind that
 * their peopleType names. FirstCrewCanBeFound builds on this: it looks for one regular draft with
 * a minReputation of at most 1, and the rule on amounts sees to it that such a draft brings both.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on the castings that bring directors and actors, and on the roles and motions that wait for them.</summary>
static class StaffRules
{
    /// <summary>
    /// An upper bound: a draft may list fewer chances, as long as they add up.
    /// </summary>
    const int Rarities = 5;

    /// <summary>The menu has so many buttons for roles, and a stage so many places before the camera.</summary>
    const int MostRoles = 4;

    /// <summary>
    /// The sum may be off by less than .01, since fractions seldom add up exactly: three times
    /// 33.333 passes, 99.9 doesn't. An empty list sums to 0 and fails. Each of the two rules on
    /// amounts lets the other kind of draft through, so a draft answers to one of them.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        OneOf("people", "type", "ACTOR", "DIRECTOR", "HQ_EMPLOYEE", "LOCAL_EMPLOYEE", "WAREHOUSE_EMPLOYEE", "RESEARCH_EMPLOYEE",
            "MARKETING_EMPLOYEE", "RESOURCE_EMPLOYEE", "VISITOR"),
        OneOf("drafts", "type", "REGULAR", "PREMIUM"),
        OneOf("drafts", "peopleType", "UNKNOWN", "ACTOR", "DIRECTOR"),
        AtLeast(0, "drafts", "raritiesDistribution", "actorsAmount", "directorsAmount"),
        Record("drafts", "raritiesDistribution", $"needs at most {Rarities} chances that add up to 100", draft =>
            draft["raritiesDistribution"] is JArray { Count: <= Rarities } chances
            && Math.Abs(chances.Sum(chance => (double)chance) - 100) < .01),
        Record("drafts", "actorsAmount", "and directorsAmount must be above 0 in a regular draft",
            draft => !IsRegular(draft) || (Offers(draft, "actorsAmount") && Offers(draft, "directorsAmount"))),
        Record("drafts", "peopleType", "must be ACTOR or DIRECTOR in a premium draft, with an amount above 0", draft =>
            IsRegular(draft) || (string?)draft["peopleType"] switch
            {
                "ACTOR" => Offers(draft, "actorsAmount"),
                "DIRECTOR" => Offers(draft, "directorsAmount"),
                _ => false,
            }),
        Once("thematics", FirstCrewCanBeFound),
        Every("thematics", "actorsCapacity", $"must not be above {MostRoles}", roles => (double)roles <= MostRoles),
        OneOf("actorAnimations", "genre", "UNKNOWN", "ACTION", "DRAMA", "ADVENTURE", "COMEDY", "ROMANCE", "THRILLER", "HORROR"),
    ];

    /// <summary>A new studio has a reputation of 1.</summary>
    static IEnumerable<string> FirstCrewCanBeFound(GameContent content) =>
        content.Records("drafts").Any(draft => IsRegular(draft.Record) && (int?)draft.Record["minReputation"] <= 1)
            ? []
            : ["drafts.json lacks a regular draft with a minReputation of 1 or less"];

    /// <summary>
    /// A missing or different type counts as not regular, which puts the draft under the premium
    /// rule.
    /// </summary>
    static bool IsRegular(JObject draft) => (string?)draft["type"] == "REGULAR";

    /// <summary>
    /// A missing amount compares as false, just as 0 does.
    /// </summary>
    static bool Offers(JObject draft, string amount) => (double?)draft[amount] > 0;
}
