using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Upgrades;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hears what happens to the studio's buildings beyond their being built.</summary>
public interface IKinetraZonesEventsListener
{
    /// <summary>The player tapped the sign of a film that waits for its release.</summary>
    void OnLocalReadyTap(int filmID);

    void OnUpgradeLevelUp(KinetraZoneController zone, UpgradeController upgrade);

    /// <summary>The player tapped the sign of a film that is being made.</summary>
    void OnFilmInProcessTap(int filmID);

    void OnZoneInteriorChanged(KinetraZoneController zone);

    void OnResourceEmployeeCountChanged(eFilmResourceType resourceType);
}
