using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Cities;

/// <inheritdoc/>
public sealed class KinetraPathfindingSystem(CityWays ways) : IKinetraPathfindingSystem
{
    public bool MustScanOnZoneBuilt { get; set; } = true;

    public void Rebuild()
    {
        if (MustScanOnZoneBuilt)
            ways.Pavements.Rebuild();
    }
}
