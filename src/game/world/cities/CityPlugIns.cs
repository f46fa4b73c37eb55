namespace Orvanta.Cities;

/// <summary>Hears of a city's opening and closing, before and after.</summary>
public interface ICityEventListener
{
    void BeforeCitySceneLoaded(CityController city);

    void OnCitySceneLoaded(CityController city);

    void OnCitySceneUnloaded(CityController city);

    void BeforeCitySceneUnloaded(CityController city);

    void OnCitySceneTick(float deltaTime);
}

/// <summary>Puts a city's scene beside that of the game, one at a time.</summary>
public interface ICitySceneService
{
    Task LoadScene(string sceneName);

    Task UnloadScene();
}

public interface ICityPersistentDataService
{
    /// <summary>Gives the open city back what was saved of it. False for a new game, which gets what it begins with.</summary>
    bool TryLoadPersistentModel();
}

/// <summary>Brings the zones of a city's scene to life.</summary>
public interface ICityZonesService
{
    void InitializeScene();

    void DisposeScene();
}

public interface ICityProgressService
{
    bool IsCityUnlocked(int cityLevel);

    bool CanUnlockCity(int cityLevel);
}

public interface ICityStaticModelsService
{
    int CitiesCount { get; }

    /// <param name="cityNumber">From 1 on.</param>
    CityStaticModel? FindCityStaticModel(int cityNumber);
}
