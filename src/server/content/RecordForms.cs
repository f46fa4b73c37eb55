/*
 * Checks content records field by field against a table of sample records, so that a misspelt,
 * missing or wrongly typed field is reported by name. The public FindFaults walks the kinds in
 * Samples and hands each record, with the sample of its kind, to the private overload. That one
 * asks Fits whether a value has the shape of the sample's value, and Describe puts the same shape
 * into words for the message. The samples are data that the code reads, so a new field must be
 * entered there before designers can use it.
 */
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>How designers write the records of each file: which fields there are, and what each of them holds.</summary>
static class RecordForms
{
    /// <summary>
    /// A sample record for each kind. A field with a question mark may be left out. Where the sample has a fraction, any number will do;
    /// where it has none, only a whole one.
    /// </summary>
    static readonly JObject Samples = JObject.Parse("""
        {
          "actorAnimations": { "genre": "", "genreAnimations": [""] },
          "bonuses": { "maxLevel": 0, "bonus": [0.5], "type": "", "externalId": "" },
          "boosters": { "defaultDelay": 0.5, "type": "", "icon": "", "probabilities": [0.5], "minAmount": [0.5], "maxAmount": [0.5],
            "minWaitTime": [0.5], "maxWaitTime": [0.5], "maxInactiveTime": 0.5 },
          "campaigns": { "baseCost": 0.5, "baseDuration": 0, "baseHype": 0, "unlockedByDefault": false, "type": "", "iconNameSuffix": "" },
          "characters": { "name?": "", "view?": "", "rarity?": 0, "max_level": 0, "evolution_items?": [""], "evolution_quantity?": [0],
            "evolution_resources?": [""], "evolution_amounts?": [0], "evolution_target?": "", "experience_required?": [0],
            "exp_curve?": "", "hp": [0], "hp_curve": "" },
          "cities": { "sceneName": "", "initialMoney": 0.5, "baseLongTermEarnings": 0, "secsPerHardCurrency": 0,
            "hardCurrencyPerLengthMultiplier": [0.5], "baseReputationClip": [0], "baseReputationVeryShort?": [0],
            "baseReputationShort": [0], "baseReputationMedium?": [0], "baseReputationRegular": [0], "baseReputationLong": [0],
            "baseReputationVeryLong?": [0], "baseReputationAAA": [0], "specialEventDelay": 0, "specialEventMinPlayTime": 0,
            "specialEventMinProductionTime": 0, "refreshCooldown?": 0 },
          "config": { "required_version": 0.5, "multiplyOfflineCost": 0, "video_ads_enabled": false, "max_daily_video_ads": 0,
            "video_ad_providers_order": [""], "evolution_reset?": false, "max_history_messages?": 0, "clan_creation_resource?": "",
            "clan_creation_resource_amount?": 0, "clan_creation_min_level?": 0, "clan_join_min_hours?": 0, "clan_expel_min_hours?": 0,
            "clan_max_members?": 0, "gift_resources?": [""], "gift_values?": [""] },
          "drafts": { "type": "", "minReputation": 0, "maxReputation": 0, "raritiesDistribution": [0.5], "actorsAmount": 0,
            "directorsAmount": 0, "peopleType": "" },
          "filmLengths": { "baseBudget": 0.5, "maximumFocusPoints": 0, "baseQualityObjective": 0.5, "baseMarketSize": 0.5,
            "maxTicketPrice": 0.5 },
          "filmResources": { "baseProductionCost": 0.5, "baseProductionTime": 0.5, "baseMaxPoints?": 0, "productionPointsThresholds": [0],
            "productionPointsAmounts": [0], "genresRelationIds": [""], "qualityMultipliers": [0.5] },
          "genres": { "unlockedByDefault": false },
          "improvementTiers": { "upgrades": [""], "progressPrizes": [0.5], "prize": [0], "prizeResource": [""], "infoData": [""] },
          "inApps": { "pseudoprice": 0, "code": "", "sku": "", "resource1": "", "amount1": 0, "resource2": "", "amount2": 0,
            "resource3": "", "amount3": 0, "fill_warehouses": [""], "managers": [""], "drafts": [""], "gacha?": "", "event_name?": "",
            "show_in_shop?": false },
          "inGames": { "code": "", "resource": "", "amount": 0, "result_resource": "", "amount_result": 0, "drafts": [""], "gacha?": "",
            "event_name?": "" },
          "investigations": { "Bonus": "", "LevelUpCost": [0.5], "LevelUpTime": [0], "ideaPointsCost": [0], "type": "",
            "currencyType": "", "previousInvestigation": "", "Parents?": [""], "prerequisitesRaw?": "",
            "prerequisitesGoalsRaw?": [[0.5]] },
          "leveling": { "curve": [0.5] },
          "managers": { "type": "", "subtype?": "", "value": 0.5, "inappid": "" },
          "people": { "type": "", "hireCost": [0.5], "wageCost": [0.5] },
          "questGroups": { "start_date": 0, "end_date": 0, "active_on_register?": false, "active_quests?": 0, "manager?": "",
            "manager_parameter?": "", "quests": [""] },
          "quests": { "description": "", "format_fields": [""], "reward_resource": [""], "reward_amount": [0], "goal_check": [""],
            "goal_context": [""], "goal_parameter": [""], "goal_value": [0], "resolved_at_server?": false, "reward_gacha?": "",
            "reward_chest?": "", "xp?": 0 },
          "resources": { "initial": 0, "premium": false, "interpolate_conversion": false, "premium_conversion_range": [0],
            "premium_conversion_value": [0], "min_warehouse_capacity": 0, "resource?": "", "is_worker?": false, "is_primary?": false,
            "icon?": "" },
          "specialEventOptions": { "prerequisites": [""], "prerequisitesValues": [0], "rewards": [""] },
          "specialEventRewards": { "rewardType": 0, "flatValue?": 0, "percentValue?": 0.5, "externalId?": "" },
          "specialEvents": { "options": [""] },
          "thematics": { "maxLevel": 0, "initialLevel": 0, "upgradeCost": [0.5], "qualityBonus": [0], "actorsCapacity": [0],
            "genreNames": [""], "genreQualityValue": [0.5], "genreMarketSize": [0.5], "prerequisitesLevels?": [0], "prerequisites?": "",
            "prerequisitesValues?": "" },
          "upgrades": { "maxLevel": 0, "maxLevelPerTier?": [0], "levelUpCost": [0.5], "bonusValue": [0.5], "systemTypeRaw": "",
            "subsystemTypeRaw": "", "resourceTypeRaw": "", "scopeTypeRaw": "", "valueTypeRaw": "", "isPremium?": false,
            "isExtra?": false },
          "videoProfits": { "bonus": 0.5, "timePerStep": 0.5, "timeLimit": 0.5 },
          "zones": { "zoneType": "", "controllerType": "", "maxLevel": 0, "moneyCost": [0.5], "buildDuration": [0.5], "sceneId?": "",
            "setName?": "", "premiumUpgrade?": "", "visualLevels?": [0], "employeePeopleTypeRaw?": "", "tiers?": [""],
            "prerequisitesLevels?": [0], "prerequisites?": "", "prerequisitesValues?": "", "jobDuration?": [0.5], "manualLoad?": false }
        }
        """);

    /// <summary>
    /// Goes by the kinds in Samples, so a kind without a sample isn't looked at here. The query is
    /// lazy: records are compared only while the caller reads the result, and one record can give
    /// several faults. ContentRules.Fault adds the kind and the record's id, which the private
    /// overload doesn't know.
    /// </summary>
    public static IEnumerable<string> FindFaults(GameContent content) =>
        from sample in Samples.Properties()
        from entry in content.Records(sample.Name)
        from fault in FindFaults(entry.Record, (JObject)sample.Value)
        select ContentRules.Fault(sample.Name, entry.Id, fault.Field, fault.Demand);

    /// <summary>
    /// Compares in both directions: first the record against the sample, for wrong and unknown
    /// fields, then the sample against the record, for missing ones. Both passes report the field
    /// without a question mark, as designers write it. An empty record gives one fault for each
    /// mandatory field of its kind.
    /// </summary>
    static IEnumerable<(string Field, string Demand)> FindFaults(JObject record, JObject sample)
    {
        foreach (var (field, value) in record)
        {
            // A field stands in the sample either under its plain name or with the question mark,
            // so both are tried. In characters, "hp" is found at once, while "rarity" is found
            // only as "rarity?".
            if ((sample[field] ?? sample[field + "?"]) is { } form)
            {
                // A field that is present must fit even if it is optional. An explicit null fits
                // no form, so an optional field has to be left out rather than set to null.
                if (!Fits(value!, form))
                    yield return (field, $"must be {Describe(form)}");
            }
            else if (field != "id")
            {
                // Reached for a name that the sample has in neither spelling, which is how typing
                // errors show up. The id is let through because records carry one, as other rules
                // read it, while the samples don't list it.
                yield return (field, "is no field that the game knows");
            }
        }
        // A missing field can't be met while walking the record, hence this second pass over the
        // sample.
        foreach (var (field, _) in sample)
        {
            // Only names without the question mark are mandatory. A record of characters without
            // "rarity" passes, but one without "hp" is reported.
            if (!field.EndsWith('?') && !record.ContainsKey(field))
                yield return (field, "is missing");
        }
    }

    /// <summary>
    /// The JSON type of the sample value picks the test. Where the sample has 0, 5 passes, but 5.0
    /// fails because it is read as a fraction, and 2147483648 fails because it exceeds an int;
    /// comparing as double keeps even larger numbers from overflowing in the cast. Where it has
    /// 0.5, both 5 and 5.5 pass. A list is tested entry by entry against the sample's first entry,
    /// so an empty list passes, and a list in Samples must have an entry to compare with. Texts and
    /// booleans must simply be of the sample's type.
    /// </summary>
    static bool Fits(JToken value, JToken form) => form.Type switch
    {
        JTokenType.Integer => value.Type == JTokenType.Integer && (double)value is >= int.MinValue and <= int.MaxValue,
        JTokenType.Float => value.Type is JTokenType.Integer or JTokenType.Float,
        JTokenType.Array => value is JArray list && list.All(entry => Fits(entry, form[0]!)),
        _ => value.Type == form.Type,
    };

    /// <summary>
    /// Has to keep in step with Fits, or the message would ask for something other than what is
    /// tested. It follows nested lists in the same way: [[0.5]] becomes "a list, and each entry a
    /// list, and each entry a number".
    /// </summary>
    static string Describe(JToken form) => form.Type switch
    {
        JTokenType.Integer => $"a whole number up to {int.MaxValue}",
        JTokenType.Float => "a number",
        JTokenType.Array => $"a list, and each entry {Describe(form[0]!)}",
        JTokenType.Boolean => "true or false",
        _ => "a text",
    };
}
