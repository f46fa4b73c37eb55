/*
 * Runs as a routine that writes its progress into the scene's own record, from which Kernel feeds
 * the loading screen.
 */
using System.Collections;

namespace Orvanta.Core;

/// <summary>Loads scenes the way their records ask for.</summary>
public static class SceneLoad
{
    public static IEnumerator LoadScene(Scenes scenes, SceneModel scene)
    {
        scene.loadProgress = 0;
        if (scene.isAsync)
        {
            var loading = scenes.LoadAsync(scene.sceneName, scene.isAdditive);
            while (!loading.IsDone)
            {
                yield return null;
                scene.loadProgress = loading.Progress;
            }
        }
        else
        {
            // Nothing is yielded on this path, so progress goes from 0 to 1 in one step.
            scenes.Load(scene.sceneName, scene.isAdditive);
        }
        scene.loadProgress = 1;
    }
}
