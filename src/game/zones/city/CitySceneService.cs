using System.Collections;
using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Puts the scene of a city beside that of the game.</summary>
public sealed class CitySceneService(Scenes scenes, Routines routines) : ICitySceneService
{
    const string SCENE_NOT_LOADED = "";
    const float SecondsBetweenLooks = .05f;

    string loadedScene = SCENE_NOT_LOADED;

    public async Task LoadScene(string sceneName)
    {
        await UnloadScene();
        await Finish(scenes.LoadAsync(sceneName, additive: true));
        loadedScene = sceneName;
    }

    public async Task UnloadScene()
    {
        if (loadedScene == SCENE_NOT_LOADED)
            return;
        await Finish(scenes.UnloadAsync(loadedScene));
        loadedScene = SCENE_NOT_LOADED;
    }

    Task Finish(SceneLoading loading)
    {
        var end = new TaskCompletionSource();
        routines.Start(WaitFor(loading, end));
        return end.Task;
    }

    static IEnumerator WaitFor(SceneLoading loading, TaskCompletionSource end)
    {
        while (!loading.IsDone)
            yield return Wait.Seconds(SecondsBetweenLooks);
        end.SetResult();
    }
}
