/*
 * Holds a small, self-consistent set of game data and writes it to disk in the layout of a content
 * folder, one JSON file for each top-level key. A test can take Maps, change what it needs and
 * hand the result to Write, or call Write with the folder alone to get the data unchanged.
 */
using Newtonsoft.Json.Linq;

namespace Orvanta.Server.Tests;

/// <summary>The least design data that the game accepts, so that no test leans on the real balance.</summary>
static class TestContent
{
    /// <summary>
    /// Parsed anew on every access, so a change made to one copy never reaches another test; keep
    /// the copy in a variable before editing it. Records refer to each other by key: the RESEARCH
    /// zone names TIER, which names DESK, and MAIN_PLAYER's hp_curve names FLAT. Lists pair up by
    /// position, so FILM rewards 5 gems and 100 gold, and a key or list entry must be changed
    /// together with its partner. The initial 50 gems cover HOUR at 20 but not PALACE at 5000.
    /// </summary>
    public static JObject Maps => JObject.Parse("""
        {
          "resources": {
            "gems": { "initial": 50, "premium": true, "interpolate_conversion": true, "min_warehouse_capacity": 0,
              "premium_conversion_range": [0, 1], "premium_conversion_value": [0, 1] },
            "builder": { "initial": 1, "premium": false, "interpolate_conversion": true, "min_warehouse_capacity": 0,
              "premium_conversion_range": [], "premium_conversion_value": [] },
            "time": { "initial": 0, "premium": false, "interpolate_conversion": true, "min_warehouse_capacity": 100,
              "premium_conversion_range": [0, 10, 100], "premium_conversion_value": [0, 1, 5] }
          },
          "characters": { "MAIN_PLAYER": { "max_level": 1, "hp": [1, 1], "hp_curve": "FLAT" } },
          "leveling": { "FLAT": { "curve": [0] } },
          "config": { "config": { "required_version": 0.1, "multiplyOfflineCost": 10, "video_ads_enabled": false, "max_daily_video_ads": 0,
            "video_ad_providers_order": [] } },
          "questGroups": { "NEW_QUEST_GROUP_MAIN": { "start_date": 0, "end_date": 100, "quests": ["FILM", "SET"] } },
          "quests": {
            "FILM": { "description": "D", "format_fields": [], "reward_resource": ["gems", "gold"], "reward_amount": [5, 100],
              "goal_check": ["CHECK_STATISTIC"], "goal_context": ["GLOBAL"], "goal_parameter": ["FILMS"], "goal_value": [3] },
            "SET": { "description": "D", "format_fields": [], "reward_resource": ["gold"], "reward_amount": [100],
              "goal_check": ["CHECK_STATISTIC"], "goal_context": ["QUEST"], "goal_parameter": ["SETS"], "goal_value": [1] }
          },
          "inApps": { "PACK": { "pseudoprice": 5, "code": "PACK", "sku": "pack", "fill_warehouses": ["time"],
            "resource1": "gems", "amount1": 80, "resource2": "builder", "amount2": 1, "resource3": "-", "amount3": 0, "managers": [],
            "drafts": [] } },
          "inGames": {
            "HOUR": { "code": "TIME", "resource": "gems", "amount": 20, "result_resource": "time", "amount_result": 60, "drafts": [] },
            "PALACE": { "code": "FUN", "resource": "gems", "amount": 5000, "result_resource": "-", "amount_result": 0, "drafts": [] }
          },
          "boosters": { "BOOSTER_GEMS": { "probabilities": [100], "minAmount": [3], "maxAmount": [3], "minWaitTime": [1],
            "maxWaitTime": [1], "maxInactiveTime": 1, "defaultDelay": 1, "type": "HARD_CURRENCY", "icon": "icon_gems" } },
          "zones": { "RESEARCH": { "zoneType": "RESEARCH", "controllerType": "RESEARCH", "sceneId": "RESEARCH_1", "maxLevel": 2,
            "moneyCost": [100, 200], "buildDuration": [10, 20], "tiers": ["TIER"] } },
          "improvementTiers": { "TIER": { "progressPrizes": [0.5, 1], "prize": [500, 7], "prizeResource": ["money", "gems"],
            "upgrades": ["DESK"], "infoData": [] } },
          "upgrades": { "DESK": { "maxLevel": 1, "levelUpCost": [100], "bonusValue": [0, 0.1], "systemTypeRaw": "RESEARCH",
            "subsystemTypeRaw": "GENERAL", "resourceTypeRaw": "TIME", "scopeTypeRaw": "GLOBAL", "valueTypeRaw": "PERCENTAGE" } }
        }
        """);

    /// <summary>
    /// Returns the folder it was given, so the call can stand where a path is expected.
    /// </summary>
    public static string Write(string folder, JObject? maps = null)
    {
        Directory.CreateDirectory(folder);
        // The key becomes the file name, as in quests.json. Existing files of that name are
        // overwritten but others stay, so a test that leaves out a kind needs a fresh folder.
        foreach (var (kind, records) in maps ?? Maps)
            File.WriteAllText(Path.Combine(folder, kind + ".json"), records!.ToString());
        return folder;
    }
}
