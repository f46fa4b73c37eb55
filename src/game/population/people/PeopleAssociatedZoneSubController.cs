/*
 * Holds a person's building and writes its id into the person's model, so that both change
 * together; associating null changes nothing, and FreeZone clears both.
 */
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>The building that a person belongs to.</summary>
public sealed class PeopleAssociatedZoneSubController(KinetraPeopleModel person)
{
    public ZoneController? AssociatedZone { get; private set; }

    public void AssociateZone(ZoneController? zone)
    {
        if (zone is null)
            return;
        AssociatedZone = zone;
        person.associatedZoneId = zone.model.id;
    }

    public void FreeZone()
    {
        if (AssociatedZone is null)
            return;
        AssociatedZone = null;
        person.associatedZoneId = "";
    }
}
