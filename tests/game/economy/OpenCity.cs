/*
 * Serves as a city system with one city, which is the answer whatever level is asked for. Loading
 * is done at once and returns that city, while naming a city to load has no effect. Cities stays
 * empty even when a city is set, so it can be found only through CurrentLoadedCity, LoadCity and
 * FindCity.
 */
using Orvanta.Cities;

namespace Orvanta.Game.Tests.Economy;

/// <summary>A world in which one city stands open.</summary>
sealed class OpenCity : ICitySystem
{
    /// <summary>
    /// Null until a test sets it, and LoadCity and FindCity return null as long.
    /// </summary>
    public CityController? CurrentLoadedCity { get; set; }

    public CityController? CityToLoad => null;

    public IReadOnlyDictionary<int, CityController> Cities => new Dictionary<int, CityController>();

    public void Initialize() { }

    public Task Dispose() => Task.CompletedTask;

    public void Tick(float deltaTime) { }

    public Task<CityController?> LoadCity(int cityLevel) => Task.FromResult(CurrentLoadedCity);

    public void SetCityToLoad(int cityLevel) { }

    public CityController? FindCity(int cityLevel) => CurrentLoadedCity;

    public bool CanUnlockCity(int cityLevel) => false;

    public bool IsCityUnlocked(int cityLevel) => true;

    public bool IsCurrentCity(int cityLevel) => true;
}
