/*
 * Passes questions about a workshop's production on to the bonus service, turning the time bonus
 * from a share saved into a factor on the way.
 */
using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What improvements do for a workshop's production.</summary>
public interface IZonesBonusService
{
    /// <summary>What the time for one unit is multiplied by.</summary>
    float GetResourceGenerationTimeMultiplierBonus(KinetraZoneController resourceGenerator);

    int GetMultipleProductionDurationRawBonus(KinetraZoneController resourceGenerator);
}

public sealed class ZonesBonusService(IBonusService bonuses) : IZonesBonusService
{
    /// <summary>
    /// The bonus is the share of time saved: 0.25 leaves a factor of 0.75, and 0 leaves the time as
    /// it is.
    /// </summary>
    public float GetResourceGenerationTimeMultiplierBonus(KinetraZoneController resourceGenerator) =>
        1 - bonuses.GetResourceGenerationTimeMultiplierBonus(resourceGenerator);

    public int GetMultipleProductionDurationRawBonus(KinetraZoneController resourceGenerator) =>
        bonuses.GetMultipleProductionDurationRawBonus(resourceGenerator);
}
