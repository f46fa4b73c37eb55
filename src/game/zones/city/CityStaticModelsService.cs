using Orvanta.Cities;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Finds cities in the studio's game data by their numbers.</summary>
public sealed class CityStaticModelsService(KinetraGameStaticModel gameData) : ICityStaticModelsService
{
    public int CitiesCount => gameData.cities.Count;

    public CityStaticModel? FindCityStaticModel(int cityNumber) => gameData.GetCity($"CITY_{cityNumber:00}");
}

/// <summary>Every city is open from the start, so there is none to be opened.</summary>
public sealed class CityProgressService : ICityProgressService
{
    public bool IsCityUnlocked(int cityLevel) => true;

    public bool CanUnlockCity(int cityLevel) => false;
}
