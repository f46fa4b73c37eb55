/*
 * Adds up what zones' upgrades contribute to one combination of system, subsystem and resource.
 * Each public method packs the three into a BonusKey and picks the zones and the scope; Sum then
 * walks one zone's upgrades and adds those that key and scope admit. Nothing is cached, so every
 * call counts the upgrades as they stand at that moment.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

public sealed class ZonesUpgradesBonusService(IZonesSystem zones) : IZonesUpgradesBonusService
{
    public float GetBonusFromZone(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
        Sum(zone, new BonusKey(system, subSystem, resource), eScopeType.NONE);

    public float GetLocalBonusFromZone(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
        Sum(zone, new BonusKey(system, subSystem, resource), eScopeType.LOCAL);

    /// <remarks>Running analyses and campaigns ask in every frame, so this allocates nothing.</remarks>
    public float GetGlobalBonus(eSystemType system, eSubSystemType subSystem, eResourceType resource)
    {
        var key = new BonusKey(system, subSystem, resource);
        // Added up in double and cast once at the end, so that rounding doesn't pile up over many
        // zones.
        var sum = 0d;
        for (var i = 0; i < zones.All.Count; i++)
            if (zones.All[i].IsBuilt)
                sum += Sum(zones.All[i], key, eScopeType.GLOBAL);
        return (float)sum;
    }

    public float GetBonusFromZoneHierarchy(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource)
    {
        if (zone is null)
            return 0;
        var key = new BonusKey(system, subSystem, resource);
        // The zone itself counts even when it isn't built, but its children only when they are: 5
        // of its own, 2 from a built child and 4 from an unbuilt one give 7.
        return Sum(zone, key, eScopeType.NONE)
            + zone.Hierarchy.Find(child => child.IsBuilt).Sum(child => Sum(child, key, eScopeType.NONE));
    }

    /// <param name="zone">One that isn't the studio's own has no upgrades.</param>
    /// <param name="key">What the bonus is wanted for.</param>
    /// <param name="scope">Where the upgrades must count; NONE takes them all.</param>
    static float Sum(ZoneController? zone, BonusKey key, eScopeType scope)
    {
        // A null zone fails this pattern too, so callers may pass one and get 0.
        if (zone is not IStudioZone { Upgrades: var upgrades })
            return 0;
        var sum = 0f;
        for (var i = 0; i < upgrades.Upgrades.Count; i++)
            sum += ValueOf(upgrades.Upgrades[i]);
        // The premium upgrade stands outside the list and may be null, which ValueOf counts as 0.
        return sum + ValueOf(upgrades.PremiumUpgrade);

        // Called directly and never turned into a delegate, so what it captures needs no heap
        // object. Asked for LOCAL, an upgrade of scope GLOBAL gives 0; asked for NONE, it counts.
        float ValueOf(UpgradeController? upgrade) =>
            upgrade?.StaticModel is { } template && key.Fits(template) && (scope == eScopeType.NONE || scope == template.scopeType)
                ? upgrade.GetBonusValue()
                : 0;
    }

    readonly record struct BonusKey(eSystemType System, eSubSystemType SubSystem, eResourceType Resource)
    {
        public bool Fits(UpgradeStaticModel upgrade) =>
            upgrade.systemType == System && upgrade.subSystemType == SubSystem && upgrade.resourceType == Resource;
    }
}
