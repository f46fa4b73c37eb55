using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>Tells whether a building's upgrade may rise to a level.</summary>
public interface IUpgradeRequisitesService
{
    bool MeetRequirements(string parentId, UpgradeController upgrade, int level);
}

public sealed class UpgradeRequisitesService(IStatisticsSystem statistics, IZonesSystem zones) : IUpgradeRequisitesService
{
    /// <summary>Upgrades outside the studio's own buildings may always rise.</summary>
    public bool MeetRequirements(string parentId, UpgradeController upgrade, int level) =>
        zones.Find(parentId) is not IStudioZone || statistics.Meet(upgrade.PrerequisitesByLevel, level);
}
