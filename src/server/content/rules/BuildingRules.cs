/*
 * Checks what can only be judged by looking at several records together: whether cities are
 * numbered without gaps, whether prerequisites and improvement tiers can be fulfilled, and whether
 * scenes and data name the same things. The public methods take the whole GameContent and return
 * messages, and CityRules lists them among its rules. Reaches, LevelsInTier, Places and Groups do
 * the lookups for them, turning missing records or fields into empty or zero values, so that a gap
 * in the data ends in a message where the rule concerns it.
 */
using System.Globalization;
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on the studio's buildings that concern several records at once.</summary>
static class BuildingRules
{
    /// <summary>
    /// Put behind a building's id in capitals, this gives the name of the statistic that holds its
    /// level.
    /// </summary>
    const string LevelStatistic = "_LVL";
    /// <summary>
    /// What stands before this ending is taken as the id of a research. Names with neither ending
    /// are not checked.
    /// </summary>
    const string ResearchStatistic = "_INVESTIGATION_RESEARCHED";

    /// <summary>The game asks for CITY_01, CITY_02 and so on, until it has them all.</summary>
    public static IEnumerable<string> CitiesAreNumbered(GameContent content)
        => from number in Enumerable.Range(1, content.Records("cities").Count())
           let id = $"CITY_{number:00}"
           where !content.Has("cities", id)
           select $"cities.json lacks {id}";

    /// <summary>A building that waits for a level which another one can't reach is never built.</summary>
    public static IEnumerable<string> PrerequisitesCanBeMet(GameContent content)
    {
        foreach (var (id, zone) in content.Records("zones"))
        {
            var (names, values) = (Groups(zone, "prerequisites"), Groups(zone, "prerequisitesValues"));
            // Without prerequisitesLevels this is 0 and the test of the groups can't fail, but any
            // names and values given are still checked below.
            var levels = (zone["prerequisitesLevels"] as JArray)?.Count ?? 0;
            // Groups belong together by position, and a pair counts only if it has as many values
            // as names. For two levels, "[A,B][C]" with "[1,2][3]" gives two good pairs; with
            // "[1][3]" only one is left, which is a fault.
            if (names.Length < levels || names.Zip(values).Count(pair => pair.First.Length == pair.Second.Length) < levels)
            {
                yield return Fault("zones", id, "prerequisites", "needs a group of names and of values for each of prerequisitesLevels");
                // With groups that don't match, names would be paired with the wrong values and
                // give misleading messages.
                continue;
            }
            // Flattens the groups into single demands: "[A,B][C]" and "[1,2][3]" become A 1, B 2
            // and C 3.
            foreach (var (name, value) in names.Zip(values).SelectMany(pair => pair.First.Zip(pair.Second)))
                if (name.EndsWith(LevelStatistic, StringComparison.Ordinal) && !Reaches(content, name, value))
                    yield return Fault("zones", id, "prerequisites", $"asks for {name} {value}, which no building reaches");
                else if (name.EndsWith(ResearchStatistic, StringComparison.Ordinal)
                    && !content.Has("investigations", name[..^ResearchStatistic.Length]))
                    yield return Fault("zones", id, "prerequisites", $"asks for {name}, which investigations.json lacks");
        }
    }

    /// <summary>A level opens when all improvements of the one before are bought: there must be some to buy.</summary>
    public static IEnumerable<string> TiersCanBeFilled(GameContent content)
        => from zone in content.Records("zones")
           from tier in (zone.Record["tiers"] as JArray ?? []).Select((id, index) => (Id: (string?)id ?? "", Index: index))
           from record in content.Records("improvementTiers")
           where record.Id == tier.Id
           let upgrades = Values(record.Record["upgrades"] ?? new JArray()).Select(id => (string?)id ?? "").ToList()
           where !upgrades.Exists(upgrade => LevelsInTier(content, upgrade, tier.Index) > 0)
           select Fault("zones", zone.Id, "tiers", $"has nothing to buy in {tier.Id}: see upgrades.json, maxLevelPerTier");

    /// <summary>Every building has its place in a city, and every place its building.</summary>
    public static IEnumerable<string> ScenesFitTheData(GameContent content)
    {
        // Content without scenes has nothing to compare, so this rule then finds no faults.
        if (content.Scenes is not { } scenes)
            return [];
        // Made into a list because several of the queries below search it once per building.
        var places = scenes.SelectMany(scene => Places(scene.Key, scene.Value)).ToList();
        // Compares both ways, cities with scenes and places with buildings, since either side can
        // lack what the other names. A building without a sceneId is looked for under its own id.
        // The last two queries tie improvements to workplaces: others may have no tiers, and
        // workplaces must have the field, along with somebody to employ.
        return
        [
            .. from city in content.Records("cities")
               where !scenes.ContainsKey((string?)city.Record["sceneName"] ?? "")
               select Fault("cities", city.Id, "sceneName", $"names \"{city.Record["sceneName"]}\", which content/cities lacks"),
            .. from scene in scenes.Keys
               where content.Records("cities").All(city => (string?)city.Record["sceneName"] != scene)
               select $"cities.json lacks a city with the sceneName {scene}",
            .. from place in places
               where !content.Has("zones", place.Template)
               select $"{place.Scene}.json: {place.Id}: zones.json lacks {place.Template}",
            .. from zone in content.Records("zones")
               let sceneId = (string?)zone.Record["sceneId"] ?? zone.Id
               where !places.Exists(place => place.Id == sceneId && place.Template == zone.Id)
               select Fault("zones", zone.Id, "sceneId", $"must be that of a place in a city: none has {sceneId}"),
            .. from zone in content.Records("zones")
               where zone.Record["tiers"] is JArray { Count: > 0 }
                   && places.Exists(place => place.Template == zone.Id && !place.IsWorkplace)
               select Fault("zones", zone.Id, "tiers", "must be empty: only workplaces can be improved"),
            .. from zone in content.Records("zones")
               where places.Exists(place => place.Template == zone.Id && place.IsWorkplace)
               from field in new[] { "tiers", "employeePeopleTypeRaw" }
               where zone.Record[field] is null
               select Fault("zones", zone.Id, field, "is missing: a workplace has improvements, and somebody who works there"),
        ];
    }

    /// <summary>
    /// Lists a scene's buildings and the workplaces inside them as one flat sequence. A building's
    /// template falls back to its id. A workplace is written as a mere text, which serves as both
    /// id and template.
    /// </summary>
    static IEnumerable<(string Scene, string Id, string Template, bool IsWorkplace)> Places(string scene, JObject plan)
    {
        foreach (var building in Values(plan["zones"] ?? new JArray()).OfType<JObject>())
        {
            var id = (string?)building["id"] ?? "";
            yield return (scene, id, (string?)building["template"] ?? id, false);
            foreach (var workplace in Values(building["workplaces"] ?? new JArray()))
                yield return (scene, (string)workplace!, (string)workplace!, true);
        }
    }

    static bool Reaches(GameContent content, string statistic, string value)
    {
        // The id is put in capitals before comparing, but the statistic is taken as written. If no
        // building matches, there is no record and the answer below is false.
        var building = content.Records("zones").FirstOrDefault(zone => zone.Id.ToUpperInvariant() + LevelStatistic == statistic).Record;
        // A value that is no number counts as out of reach, as does a building without maxLevel,
        // because comparing null with a number gives false.
        return float.TryParse(value, CultureInfo.InvariantCulture, out var level) && (int?)building?["maxLevel"] >= level;
    }

    /// <summary>
    /// Counts the levels of an upgrade that can be bought in one tier, numbered from 0. The caps
    /// are running totals, and past their end maxLevel applies. With caps [2,5] and maxLevel 10,
    /// tiers 0, 1 and 2 offer 2, 3 and 5 levels, and tier 3 none. Without caps, tier 0 offers all
    /// 10. An unknown upgrade offers 0, so it can't fill a tier for TiersCanBeFilled.
    /// </summary>
    static int LevelsInTier(GameContent content, string upgradeId, int tier)
    {
        var upgrade = content.Records("upgrades").FirstOrDefault(upgrade => upgrade.Id == upgradeId).Record;
        var caps = Values(upgrade?["maxLevelPerTier"] ?? new JArray()).Select(cap => (int)cap).ToList();
        var highest = (int?)upgrade?["maxLevel"] ?? 0;
        return (tier < caps.Count ? caps[tier] : highest) - (tier == 0 ? 0 : tier <= caps.Count ? caps[tier - 1] : highest);
    }

    /// <summary>"[A,B][C]" is two groups.</summary>
    static string[][] Groups(JObject record, string field)
        => [.. ((string?)record[field] ?? "").Split(['[', ']'], StringSplitOptions.RemoveEmptyEntries).Select(group => group.Split(','))];
}
