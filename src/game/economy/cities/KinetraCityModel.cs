using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>A city of the film studio.</summary>
public sealed class KinetraCityModel(int level, KinetraCityStaticModel staticModel) : CityModel(level, staticModel)
{
    public KinetraCityStaticModel kinetraStaticModel { get; } = staticModel;
}
