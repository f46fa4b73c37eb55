namespace Orvanta.Kinetra.Server;

/// <summary>Finds what would stall or break the game in its design data, before a player does. Each feature brings its rules.</summary>
public static class ContentCheck
{
    static readonly ContentRule[] Rules =
    [
        .. StartRules.All,
        .. QuestRules.All,
        .. ShopRules.All,
        .. BoosterRules.All,
        .. CityRules.All,
        // What every studio starts with.
        Needs("resources", GameContent.Gems, "builder", "time"),
        Record("resources", "premium", "is for gems alone",
            record => (bool?)record["premium"] == ((string?)record["id"] == GameContent.Gems)),
        AtLeast(0, "resources", "initial", "min_warehouse_capacity", "premium_conversion_range", "premium_conversion_value"),
        SameLength("resources", "premium_conversion_range", "premium_conversion_value"),
        Rising("resources", "premium_conversion_range"),
        Needs("config", "config"),
        AtLeast(0, "config", "required_version", "multiplyOfflineCost"),

        // The start waits for ever without a main character whose hit points can be worked out.
        Needs("characters", GameContent.MainCharacter),
        Above(0, "characters", "max_level"),
        Record("characters", "hp", "needs 2 entries", record => record["hp"]?.Count() == 2),
        Refers("characters", "hp_curve", to: "leveling"),
        Record("leveling", "curve", "must not be empty", record => record["curve"]?.Any() == true),

        Needs("questGroups", "NEW_QUEST_GROUP_MAIN"),
        Refers("questGroups", "quests", to: "quests"),
        Refers("quests", "reward_resource", to: "resources", "gold"),
        SameLength("quests", "reward_resource", "reward_amount"),
        SameLength("quests", "goal_value", "goal_check", "goal_context", "goal_parameter"),
        OneOf("quests", "goal_check", "CHECK_STATISTIC"),
        OneOf("quests", "goal_context", "GLOBAL", "QUEST"),
        Above(0, "quests", "goal_value", "reward_amount"),

        Gives("quests", "description", "reward_resource", "format_fields"),

        // The shop.
        Gives("inApps", "code", "sku", "resource1", "resource2", "resource3", "fill_warehouses"),
        Gives("inGames", "resource", "result_resource"),
        Refers("inApps", "resource1", to: "resources", Unused),
        Refers("inApps", "resource2", to: "resources", Unused),
        Refers("inApps", "resource3", to: "resources", Unused),
        AtLeast(0, "inApps", "amount1", "amount2", "amount3"),
        Above(0, "inApps", "pseudoprice"),
        Refers("inApps", "fill_warehouses", to: "resources"),
        Refers("inApps", "managers", to: "managers"),
        Once("drafts", Refers("inApps", "drafts", to: "drafts")),
        Refers("managers", "inappid", to: "inApps"),
        Refers("inGames", "resource", to: "resources"),
        Refers("inGames", "result_resource", to: "resources", Unused),
        AtLeast(0, "inGames", "amount", "amount_result"),
        Once("drafts", Refers("inGames", "drafts", to: "drafts")),
        Needs("boosters", "BOOSTER_GEMS"),
        SameLength("boosters", "probabilities", "minAmount", "maxAmount", "minWaitTime", "maxWaitTime"),
        Above(0, "boosters", "minWaitTime", "maxInactiveTime"),

        // The city, and what its studio lives on until films earn.
        BuildingRules.CitiesAreNumbered,
        Gives("cities", "sceneName"),
        AtLeast(0, "cities", "initialMoney"),
        Above(0, "cities", "baseLongTermEarnings", "secsPerHardCurrency"),
        Entries(5, "cities", "hardCurrencyPerLengthMultiplier"),
        Entries(10, "cities", "baseReputationClip", "baseReputationShort", "baseReputationRegular", "baseReputationLong",
            "baseReputationAAA"),
        Record("resources", "initial", "must be 1 or more, or nothing can be built",
            record => (string?)record["id"] != "builder" || (int?)record["initial"] >= 1),

        // The buildings and what improves them.
        Above(0, "zones", "maxLevel"),
        ForEachLevel("zones", "maxLevel", more: 0, "moneyCost"),
        AtLeast(0, "zones", "moneyCost"),
        Record("zones", "visualLevels", "must begin with 0, the look of the empty lot",
            record => record["visualLevels"] is not JArray looks || (int?)looks.FirstOrDefault() == 0),
        BuildingRules.PrerequisitesCanBeMet,
        Refers("zones", "tiers", to: "improvementTiers"),
        BuildingRules.TiersCanBeFilled,
        Refers("improvementTiers", "upgrades", to: "upgrades"),
        SameLength("improvementTiers", "progressPrizes", "prize", "prizeResource"),
        OneOf("improvementTiers", "prizeResource", "money", GameContent.Gems),
        AtLeast(0, "improvementTiers", "prize"),
        ForEachLevel("upgrades", "maxLevel", more: 1, "bonusValue"),

        // What films are composed of.
        .. CompositionRules.All,

        // What stands in the cities is what the data speaks of.
        BuildingRules.ScenesFitTheData,
    ];

    /// <summary>One line for each fault; none when the game can play with this data.</summary>
    public static IReadOnlyList<string> FindFaults(GameContent content) => [.. Rules.SelectMany(rule => rule(content))];
}
