using Orvanta.Zones;

namespace Orvanta.Cities;

/// <summary>Makes a zone for every view in the city's scene, then tells each what it lies in.</summary>
public sealed class CityZonesDefaultService(IZonesCreationService creation, IZonesHierarchyService hierarchy) : ICityZonesService
{
    public void InitializeScene()
    {
        creation.Create();
        hierarchy.ResolveHierarchy();
    }

    public void DisposeScene() { }
}

/// <summary>Puts a city's scene beside the others. A new one waits until the last one is gone.</summary>
public sealed class CitySceneDefaultService(Scenes scenes, Routines routines, EngineLog log) : ICitySceneService
{
    const string SCENE_NOT_LOADED = "";
    const double SecondsToWait = .005;

    string loadedScene = SCENE_NOT_LOADED;
    Task unloading = Task.CompletedTask;

    public async Task LoadScene(string sceneName)
    {
        await unloading;
        await UnloadScene();
        await scenes.LoadAsync(sceneName, additive: true).Finish(routines, SecondsToWait);
        loadedScene = sceneName;
    }

    public Task UnloadScene() => unloading = Unload();

    async Task Unload()
    {
        if (loadedScene == SCENE_NOT_LOADED)
            return;
        log.Info("SCENE NAME - " + loadedScene);
        await scenes.UnloadAsync(loadedScene).Finish(routines, SecondsToWait);
        loadedScene = SCENE_NOT_LOADED;
    }
}
