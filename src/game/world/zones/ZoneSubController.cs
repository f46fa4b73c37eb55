namespace Orvanta.Zones;

/// <summary>One side of a zone: how it is built, who stands in it, what lies in it.</summary>
public abstract class ZoneSubController(ZoneController zone)
{
    public ZoneController zone { get; } = zone;
}
