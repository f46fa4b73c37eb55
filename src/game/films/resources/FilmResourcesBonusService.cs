/*
 * Answers bonus questions about a resource type by finding the zone that generates it and passing
 * that zone to the bonus service, which works out the number.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>What the building that produces a film resource does for it.</summary>
public interface IFilmResourcesBonusService
{
    int GetAllocationPointsBonus(eFilmResourceType type);

    /// <summary>Money off the price of one unit.</summary>
    int GetProductionCostRawBonus(eFilmResourceType type);

    float GetExtraFilmResourcesBonus(eFilmResourceType type);
}

public sealed class FilmResourcesBonusService(IBonusService bonuses, IZonesSystem zones) : IFilmResourcesBonusService
{
    public int GetAllocationPointsBonus(eFilmResourceType type) => bonuses.GetMaxFocusPointsPerType(FindGenerator(type));

    public int GetProductionCostRawBonus(eFilmResourceType type) => bonuses.GetFilmResourceProductionCostRawBonus(FindGenerator(type));

    public float GetExtraFilmResourcesBonus(eFilmResourceType type) => bonuses.GetExtraFilmResourcesBonus(FindGenerator(type));

    ZoneController? FindGenerator(eFilmResourceType type)
    {
        // The first zone that matches decides, so with two generators of one type the bonuses are
        // asked for that one alone.
        var found = zones.FindFirst(zone => zone is IFilmResourceGenerator generator && generator.ResourceType == type);
        // A missing generator is logged but does not stop the call: the null goes on to the bonus
        // service as the zone.
        if (found is null)
            Debug.LogError($"A ResourceGeneratorZone for the resource {type} could not be found");
        return found;
    }
}
