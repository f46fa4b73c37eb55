using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The buildings that others ask for by what is done there.</summary>
public static class KnownBuildings
{
    /// <summary>The building in which research is done; null while no city is open.</summary>
    public static KinetraZoneController? FindLaboratory(this IZonesSystem zones) =>
        zones.FindFirst<KinetraZoneController>(zone => zone.StaticModel.kinetraZoneType == eKinetraZoneType.RESEARCH);

    /// <summary>The set on which the next film is shot. The others only help.</summary>
    public static LocalZoneController? FindFilmSet(this IZonesSystem zones) =>
        zones.FindFirst<LocalZoneController>(set => set.IsBuilt);
}
