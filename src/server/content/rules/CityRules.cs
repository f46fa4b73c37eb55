/*
 * Gathers the demands on cities, buildings, improvement tiers and upgrades in one list of rules. A
 * ContentRule takes the GameContent and returns messages, so the methods of BuildingRules stand in
 * the list beside rules built by the helpers of ContentRules. The helpers deal with single fields
 * and references to other files, while BuildingRules follows connections across records. The long
 * lists of words are the values that the raw text fields of buildings and upgrades may have.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on the cities, their buildings and what improves them.</summary>
static class CityRules
{
    /// <summary>
    /// Two of the rules with a condition of their own treat gaps differently. The one on resources
    /// concerns only the record "builder": others pass at once, while a builder without an initial
    /// amount fails, since null is not 1 or more. The one on visualLevels lets a building without
    /// the list pass, but an empty list fails, because it has no first entry to equal 0: [0,2,4] is
    /// accepted, [1,2] and [] are not.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        BuildingRules.CitiesAreNumbered,
        AtLeast(0, "cities", "initialMoney", "specialEventDelay", "specialEventMinPlayTime", "specialEventMinProductionTime"),
        Above(0, "cities", "baseLongTermEarnings", "secsPerHardCurrency"),
        Entries(5, "cities", "hardCurrencyPerLengthMultiplier"),
        Entries(10, "cities", "baseReputationClip", "baseReputationShort", "baseReputationRegular", "baseReputationLong",
            "baseReputationAAA"),
        Record("resources", "initial", "must be 1 or more, or nothing can be built",
            record => (string?)record["id"] != "builder" || (int?)record["initial"] >= 1),

        // The buildings and what improves them.
        OneOf("zones", "zoneType", "HEADQUARTERS", "LOCAL", "WAREHOUSE", "RESEARCH", "MARKETING", "RESOURCE", "WORKSHOP", "WORKPLACE"),
        OneOf("zones", "controllerType", "HEADQUARTERS", "LOCAL", "WAREHOUSE", "RESEARCH", "MARKETING", "RESOURCE"),
        Above(0, "zones", "maxLevel"),
        ForEachLevel("zones", "maxLevel", more: 0, "moneyCost", "buildDuration"),
        AtLeast(0, "zones", "moneyCost", "buildDuration"),
        Record("zones", "visualLevels", "must begin with 0, the look of the empty lot",
            record => record["visualLevels"] is not JArray looks || (int?)looks.FirstOrDefault() == 0),
        BuildingRules.PrerequisitesCanBeMet,
        Refers("zones", "tiers", to: "improvementTiers"),
        BuildingRules.TiersCanBeFilled,
        Refers("improvementTiers", "upgrades", to: "upgrades"),
        SameLength("improvementTiers", "progressPrizes", "prize", "prizeResource"),
        OneOf("improvementTiers", "prizeResource", "money", GameContent.Gems),
        AtLeast(0, "improvementTiers", "prize"),
        ForEachLevel("upgrades", "maxLevel", more: 0, "levelUpCost"),
        AtLeast(0, "upgrades", "levelUpCost"),
        ForEachLevel("upgrades", "maxLevel", more: 1, "bonusValue"),
        OneOf("upgrades", "systemTypeRaw", "MOVIE_WORKERS", "RELEASE", "STATS", "CURRENCY", "MOVIE_ANALYSIS", "MARKETING", "FILM_EARNINGS",
            "FILM_RESOURCES", "FILM_PRODUCTION", "BOOSTERS", "THEMATIC_SET", "RESEARCH", "SPECIAL_EVENT"),
        OneOf("upgrades", "subsystemTypeRaw", "GENERAL", "ACTORS", "DIRECTORS", "THEMATIC_WAREHOUSE", "LONG_TERM", "INSTANT_EARNINGS",
            "FILM_DURATION", "MULTIPLE_ACTORS", "DOUBLE_THEMATIC", "THEMATIC_LEVEL", "ON_ACTIVATION", "OVER_TIME", "MAX_POINTS",
            "MULTIPLE_PRODUCTION", "DEACTIVATED"),
        OneOf("upgrades", "resourceTypeRaw", "NONE", "WAGE", "REPUTATION", "VISITORS", "HYPE", "QUALITY", "MOVEMENT_SPEED", "WORK_SPEED",
            "IDEA_POINTS", "TIME", "MONEY", "CAPACITY", "FOCUS_POINTS", "HIRE_COST", "RESOURCE", "REWARD", "CLUES", "RAW_QUALITY",
            "STUDIO_QUALITY"),
        OneOf("upgrades", "scopeTypeRaw", "GLOBAL", "LOCAL"),
        OneOf("upgrades", "valueTypeRaw", "RAW", "PERCENTAGE"),

        // What stands in the cities is what the data speaks of.
        BuildingRules.ScenesFitTheData,
    ];
}
