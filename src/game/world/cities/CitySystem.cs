/*
 * Keeps one controller for each city level and lets at most one be the current city. Initialize
 * fills the dictionary, and until then every lookup comes back empty. LoadCity closes the current
 * city, makes the new one current, waits for its scene and then has the paths rebuilt. Tick passes
 * time to the current city alone.
 */
namespace Orvanta.Cities;

public sealed class CitySystem(
    CitiesDictionary citiesDictionary, ICityProgressService progress, ICityPathfindingSystem pathfinding, EngineLog log) : ICitySystem
{
    readonly Dictionary<int, CityController> cities = [];

    public IReadOnlyDictionary<int, CityController> Cities => cities;

    public CityController? CurrentLoadedCity { get; private set; }

    public CityController? CityToLoad { get; private set; }

    public void Initialize()
    {
        cities.Clear();
        citiesDictionary.CreateCityControllers(cities);
    }

    public async Task Dispose()
    {
        await DisposeSceneCurrentCity();
        cities.Clear();
    }

    public void Tick(float deltaTime) => CurrentLoadedCity?.Tick(deltaTime);

    public async Task<CityController?> LoadCity(int cityLevel)
    {
        if (FindCity(cityLevel) is not { } city)
        {
            log.Error($"No CityController for city {cityLevel}. Ignoring LoadCity.");
            return null;
        }
        // The old scene goes first, as only one may stand beside the game's. Loading the current
        // city again therefore closes and reopens it.
        await DisposeSceneCurrentCity();
        // Set before the wait, so that code running during the load already finds the new city
        // here.
        CurrentLoadedCity = city;
        await city.InitializeScene();
        pathfinding.Rebuild();
        return city;
    }

    public void SetCityToLoad(int cityLevel)
    {
        if (FindCity(cityLevel) is { } city)
            CityToLoad = city;
        else
            log.Error($"No city level {cityLevel} found.");
    }

    public CityController? FindCity(int cityLevel) => cities.GetValueOrDefault(cityLevel);

    public bool CanUnlockCity(int cityLevel) => progress.CanUnlockCity(cityLevel);

    public bool IsCityUnlocked(int cityLevel) => progress.IsCityUnlocked(cityLevel);

    /// <summary>
    /// With no city open the left side is null, which equals no number, so the answer is false.
    /// </summary>
    public bool IsCurrentCity(int cityLevel) => CurrentLoadedCity?.Model.level == cityLevel;

    async Task DisposeSceneCurrentCity()
    {
        if (CurrentLoadedCity is not { } city)
            return;
        await city.DisposeScene();
        CurrentLoadedCity = null;
    }
}
