using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

public static class LaboratoryExtensions
{
    /// <summary>The building in which research is done; null while no city is open.</summary>
    public static KinetraZoneController? FindLaboratory(this IZonesSystem zones) =>
        zones.FindFirst<KinetraZoneController>(zone => zone.StaticModel.kinetraZoneType == eKinetraZoneType.RESEARCH);
}
