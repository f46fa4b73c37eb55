using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The ways through the studio's city.</summary>
public interface IKinetraPathfindingSystem : ICityPathfindingSystem
{
    /// <summary>While it is off, <see cref="ICityPathfindingSystem.Rebuild"/> does nothing.</summary>
    bool MustScanOnZoneBuilt { get; set; }

    /// <summary>Does something that changes many buildings at once, for which the ways are looked for only later.</summary>
    void WithoutScans(Action work)
    {
        MustScanOnZoneBuilt = false;
        try
        {
            work();
        }
        finally
        {
            MustScanOnZoneBuilt = true;
        }
    }
}
