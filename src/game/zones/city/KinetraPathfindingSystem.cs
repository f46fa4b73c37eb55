/*
 * Tells CityWays which plots are closed to walkers. Rebuild gathers the unbuilt zones that have no
 * parent zone, turns each into a square of ground and hands the whole list to ways.Open, unless
 * MustScanOnZoneBuilt is off.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

public sealed class KinetraPathfindingSystem(CityWays ways) : IKinetraPathfindingSystem
{
    public bool MustScanOnZoneBuilt { get; set; } = true;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    public void Rebuild()
    {
        if (MustScanOnZoneBuilt)
            ways.Open([.. Zones.Find<KinetraZoneController>(IsClosedToStrangers).Select(PlotOf)]);
    }

    /// <summary>Nobody strolls over a meadow or a building site.</summary>
    static bool IsClosedToStrangers(KinetraZoneController zone) =>
        zone is { View: KinetraZoneView, Hierarchy.ParentZone: null, IsBuilt: false };

    static GroundArea PlotOf(KinetraZoneController zone)
    {
        const float reach = CityMeasures.PlotSize / 2;
        // The cast relies on IsClosedToStrangers, which lets through only zones whose view is a
        // KinetraZoneView.
        var middle = ((KinetraZoneView)zone.View!).Transform.Position;
        return new GroundArea(middle.X - reach, middle.Z - reach, middle.X + reach, middle.Z + reach);
    }
}
