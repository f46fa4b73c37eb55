namespace Orvanta.Cities;

/// <summary>Knows all cities, and opens one at a time.</summary>
public interface ICitySystem
{
    /// <summary>Nothing before the first city opens; it is set while a city still loads.</summary>
    CityController? CurrentLoadedCity { get; }

    /// <summary>The city chosen to be opened next.</summary>
    CityController? CityToLoad { get; }

    /// <summary>By their numbers, from 1 on.</summary>
    IReadOnlyDictionary<int, CityController> Cities { get; }

    void Initialize();

    Task Dispose();

    void Tick(float deltaTime);

    /// <summary>Opens a city in the place of the one before. Nothing for a number that no city has.</summary>
    Task<CityController?> LoadCity(int cityLevel);

    void SetCityToLoad(int cityLevel);

    CityController? FindCity(int cityLevel);

    bool CanUnlockCity(int cityLevel);

    bool IsCityUnlocked(int cityLevel);

    bool IsCurrentCity(int cityLevel);
}
