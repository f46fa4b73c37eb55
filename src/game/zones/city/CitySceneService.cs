/*
 * Keeps at most one city scene on record: LoadScene first unloads the recorded one, then loads the
 * next beside what is there. The name is stored only after the awaited load, so a load that throws
 * leaves none recorded.
 */
using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Puts the scene of a city beside that of the game.</summary>
public sealed class CitySceneService(Scenes scenes, Routines routines) : ICitySceneService
{
    const string SCENE_NOT_LOADED = "";
    const double SecondsBetweenLooks = .05;

    string loadedScene = SCENE_NOT_LOADED;

    public async Task LoadScene(string sceneName)
    {
        await UnloadScene();
        await scenes.LoadAsync(sceneName, additive: true).Finish(routines, SecondsBetweenLooks);
        loadedScene = sceneName;
    }

    public async Task UnloadScene()
    {
        if (loadedScene == SCENE_NOT_LOADED)
            return;
        await scenes.UnloadAsync(loadedScene).Finish(routines, SecondsBetweenLooks);
        loadedScene = SCENE_NOT_LOADED;
    }
}
