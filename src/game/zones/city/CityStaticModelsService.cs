using Orvanta.Cities;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Finds cities in the studio's game data by their numbers.</summary>
public sealed class CityStaticModelsService(KinetraGameStaticModel gameData) : ICityStaticModelsService
{
    public int CitiesCount => gameData.cities.Count;

    public CityStaticModel? FindCityStaticModel(int cityNumber) => gameData.GetCity($"CITY_{cityNumber:00}");
}
