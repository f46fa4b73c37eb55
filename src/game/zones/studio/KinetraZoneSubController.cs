using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>One side of a studio's building: its staff, its improvements, its use.</summary>
public abstract class KinetraZoneSubController(KinetraZoneController zone) : ZoneSubController(zone)
{
    public new KinetraZoneController zone { get; } = zone;
}
