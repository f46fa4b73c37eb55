using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Whether work is going on in a building. Its people hear when it begins and when it is over.</summary>
public sealed class ZoneUsageSubController(KinetraZoneController zone, IPeopleSystem people, IZonesActivationEffectsService effects)
    : KinetraZoneSubController(zone)
{
    public bool IsUsing { get; private set; }

    public void Initialize() => RefreshUsageEffects();

    public void SetUsing(bool value)
    {
        if (IsUsing == value)
            return;
        IsUsing = value;
        RefreshUsageEffects();
    }

    /// <summary>Tells once more what is going on.</summary>
    public void RefreshUsageEffects()
    {
        if (IsUsing)
            effects.OnZoneActivated(zone);
        else
            effects.OnZoneDeactivated(zone);
        foreach (var id in zone.AssignedPeople.GetPeopleInHierarchy())
            people.Find(id)?.SendEvent(IsUsing ? "ZONE_USE_STARTED" : "ZONE_USE_FINISHED");
    }
}
