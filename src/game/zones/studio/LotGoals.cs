using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Finds what opens a locked lot. Only what a single level or research opens is near enough to be a goal.</summary>
public sealed class LotGoals(IZonesSystem zones, IInvestigationSystem investigations)
{
    const string LevelStatistic = "_LVL", ResearchStatistic = "_INVESTIGATION_RESEARCHED";

    public KinetraInvestigationController? FindResearch(KinetraZoneController lot) =>
        FindCondition(lot, ResearchStatistic) is var (id, _)
        && investigations.Find(id) is KinetraInvestigationController { PreviousInvestigation: null or { Model.IsAtMaxLevel: true } } research
            ? research
            : null;

    /// <summary>The building whose next level opens the lot.</summary>
    public KinetraZoneController? FindBuilding(KinetraZoneController lot) =>
        FindCondition(lot, LevelStatistic) is var (id, level)
            ? zones.FindFirst<KinetraZoneController>(zone => zone.ID == id && zone.Level + 1 == level)
            : null;

    static (string Id, float Value)? FindCondition(KinetraZoneController lot, string statistic) =>
        lot.PrerequisitesByLevel.GetValueOrDefault(1) is { names: [var name], values: [var value] }
        && name.EndsWith(statistic, StringComparison.Ordinal)
            ? (name[..^statistic.Length], value)
            : null;
}
