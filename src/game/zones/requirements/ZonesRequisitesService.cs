using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Decides whether a building may be built or raised. Money is the menus' affair.</summary>
public interface IZonesRequisitesService
{
    eRequirementResult MeetRequirements(IStudioZone zone, int level);

    /// <summary>Whether the player has done what the first level asks for.</summary>
    bool MeetBuildingRequirements(IStudioZone zone);
}

public sealed class ZonesRequisitesService(IStatisticsSystem statistics, IBuildersSystem builders) : IZonesRequisitesService
{
    /// <summary>Levels that ask for nothing don't ask for builders either.</summary>
    public eRequirementResult MeetRequirements(IStudioZone zone, int level)
    {
        if (!zone.PrerequisitesByLevel.ContainsKey(level))
            return eRequirementResult.OK;
        if (!statistics.Meet(zone.PrerequisitesByLevel, level))
            return eRequirementResult.PREREQUISITES_NOT_MET;
        return builders.ThereIsAnyIdle || zone.model.GetBuildDuration(zone.model.level + 1) <= 0
            ? eRequirementResult.OK
            : eRequirementResult.NO_BUILDERS_AVAILABLE;
    }

    public bool MeetBuildingRequirements(IStudioZone zone) => statistics.Meet(zone.PrerequisitesByLevel, 1);
}
