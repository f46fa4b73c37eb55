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
        while (goal < last && !FindWhatOpens(building, goal).Any())
            goal++;
        return goal == next ? DescribeLevel(building, next) : DescribeLevel(building, next) + " " + DescribeLevel(building, goal);
    }

    string DescribeLevel(KinetraZoneController building, int level)
    {
        var gains = FindWhatOpens(building, level).Distinct().ToList();
        if (building.StaticModel.visualLevels?.Contains(level) == true)
            gains.Add(texts.Get("UI_GAIN_LOOK"));
        return string.Format(texts.Get("UI_GAINS_AT_LEVEL"), level, gains is [] ? texts.Get("UI_GAIN_NONE") : string.Join(", ", gains));
    }

    IEnumerable<string> FindWhatOpens(KinetraZoneController building, int level) =>
        from zone in zones.Find<KinetraZoneController>(_ => true)
        from demand in zone.PrerequisitesByLevel
        where demand.Key > zone.Level && demand.Value.names.Zip(demand.Value.values).Contains((building.ID + "_LVL", level))
        select demand.Key > 1
            ? texts.Get("UI_GAIN_STAFF_LEVEL")
            : string.Format(
                texts.Get(zone.Hierarchy.ParentZone is null ? "UI_GAIN_BUILDING" : "UI_GAIN_WORKPLACE"),
                texts.Get(UI_PREFIX + zone.ID + NAME_SUFFIX));
}
