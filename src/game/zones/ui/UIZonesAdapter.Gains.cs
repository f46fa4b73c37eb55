/*
 * Puts into words what the next level of a building brings. GetNextLevelGains picks the levels to
 * tell of, DescribeLevel writes the text for one, and FindWhatOpens supplies the facts by
 * searching the prerequisites of other zones for that level.
 */
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <content>What a building's next level is good for, read from what other buildings and its workplaces ask of it.</content>
partial class UIZonesAdapter
{
    /// <summary>A level that opens nothing is told together with the next one that does, or else with the last.</summary>
    public string GetNextLevelGains(KinetraZoneController building)
    {
        var (next, last) = (building.Level + 1, building.StaticModel.maxLevel);
        var goal = next;
        // From level 3 of 10, with nothing opening at 4 and 5 but something at 6, goal stops at 6
        // and the text tells of 4 and 6. A new look alone doesn't stop the search.
        while (goal < last && !FindWhatOpens(building, goal).Any())
            goal++;
        return goal == next ? DescribeLevel(building, next) : DescribeLevel(building, next) + " " + DescribeLevel(building, goal);
    }

    string DescribeLevel(KinetraZoneController building, int level)
    {
        var opened = FindWhatOpens(building, level).ToList();
        // A demand for level 1 is about a zone's first build, and higher ones only about raising
        // it. Without a parent the zone is a building, otherwise a workplace.
        var places = opened.Where(open => open.Level == 1).ToLookup(open => open.Zone.Hierarchy.ParentZone is null, open => open.Zone);
        List<string> gains =
        [
            .. DescribeNew(places[false], "UI_GAIN_WORKPLACE", "UI_GAIN_WORKPLACES"),
            .. DescribeNew(places[true], "UI_GAIN_BUILDING", "UI_GAIN_BUILDINGS"),
        ];
        if (opened.Exists(open => open.Level > 1))
            gains.Add(texts.Get("UI_GAIN_STAFF_LEVEL"));
        if (building.StaticModel.visualLevels?.Contains(level) == true)
            gains.Add(texts.Get("UI_GAIN_LOOK"));
        return string.Format(texts.Get("UI_GAINS_AT_LEVEL"), level, gains is [] ? texts.Get("UI_GAIN_NONE") : string.Join(", ", gains));
    }

    IEnumerable<string> DescribeNew(IEnumerable<KinetraZoneController> places, string one, string several)
    {
        // No names yield no text, so the joined list gets no empty entry.
        List<string> names = [.. places.Select(place => texts.Get(UI_PREFIX + place.ID + NAME_SUFFIX))];
        if (names is not [])
            yield return string.Format(texts.Get(names.Count == 1 ? one : several), string.Join(", ", names));
    }

    /// <summary>
    /// Names and values are matched by position, and the level must be equal, not just reached.
    /// Levels that a zone already has are left out.
    /// </summary>
    IEnumerable<(KinetraZoneController Zone, int Level)> FindWhatOpens(KinetraZoneController building, int level) =>
        from zone in zones.Find<KinetraZoneController>(_ => true)
        from demand in zone.PrerequisitesByLevel
        where demand.Key > zone.Level && demand.Value.names.Zip(demand.Value.values).Contains((building.ID + "_LVL", level))
        select (zone, demand.Key);
}
