using Orvanta.Core;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A building of the studio, as seen by whoever adds up its improvements.</summary>
public interface IStudioZone
{
    ZoneModel model { get; }

    IZoneUpgrades Upgrades { get; }

    /// <summary>What must be reached before a level can be built; a level that isn't listed asks for nothing.</summary>
    IReadOnlyDictionary<int, PrerequisitesSetup> PrerequisitesByLevel { get; }
}

/// <summary>The improvements of one building.</summary>
public interface IZoneUpgrades
{
    /// <summary>Those of the current tier; none without a tier.</summary>
    IReadOnlyList<UpgradeController> Upgrades { get; }

    UpgradeController? PremiumUpgrade { get; }
}
