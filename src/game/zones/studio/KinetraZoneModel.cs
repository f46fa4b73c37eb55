using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A building of the studio as it stands in the city.</summary>
public class KinetraZoneModel(string id, KinetraZoneStaticModel template) : ZoneModel(id, template)
{
    public KinetraZoneStaticModel kinetraStaticModel { get; } = template;

    /// <summary>Money for the next level.</summary>
    public float GetUpgradeCost() => GetBuildCost(level);

    /// <summary>Money for the step from a level to the next; beyond the list the last price holds.</summary>
    public float GetBuildCost(int level) => GetValueFromArray(kinetraStaticModel.moneyCost, level + 1);
}
