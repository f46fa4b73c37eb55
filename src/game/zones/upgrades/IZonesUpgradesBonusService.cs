using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Adds up what the buildings' upgrades give for one purpose. Without a zone there is nothing to add.</summary>
public interface IZonesUpgradesBonusService
{
    /// <summary>All upgrades of one building.</summary>
    float GetBonusFromZone(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource);

    /// <summary>Those upgrades of one building that count there only.</summary>
    float GetLocalBonusFromZone(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource);

    /// <summary>The upgrades of all built buildings that count everywhere.</summary>
    float GetGlobalBonus(eSystemType system, eSubSystemType subSystem, eResourceType resource);

    /// <summary>All upgrades of one building, and of those built directly in it.</summary>
    float GetBonusFromZoneHierarchy(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource);
}
