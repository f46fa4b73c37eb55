using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Where somebody belongs.</summary>
public sealed class PeopleAssociatedZoneSubController
{
    public ZoneController? AssociatedZone { get; private set; }

    public void AssociateZone(ZoneController zone) => AssociatedZone = zone;

    public void FreeZone() => AssociatedZone = null;
}
