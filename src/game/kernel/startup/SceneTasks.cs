using System.Collections;

namespace Orvanta.Core;

/// <summary>Changes to a scene, named or numbered, and doesn't wait for it.</summary>
public sealed class TaskEnterScene : Task
{
    public int sceneId { get; init; }

    /// <summary>Takes precedence over the number.</summary>
    public string sceneName { get; init; } = "";

    [Inject]
    Kernel Kernel { get; set; } = null!;

    protected override void DoStart()
    {
        if (sceneName == "")
            Kernel.EnterScene(sceneId);
        else if (Kernel.settings.GetSceneByName(sceneName) is { } scene)
            Kernel.EnterScene(scene);
        else
            Engine.Log.Error("The scene doesn't exist, name: " + sceneName);
        Complete();
    }
}

/// <summary>Goes back to the scene in which the program starts, after any change that is under way, and waits to be there.</summary>
public sealed class TaskEnterInitialScene : Task
{
    [Inject]
    Kernel Kernel { get; set; } = null!;

    protected override void DoStart() => Run(EnterAndComplete());

    IEnumerator EnterAndComplete()
    {
        while (Kernel.changingMainScene)
            yield return null;
        Kernel.EnterScene(Kernel.settings.initialSceneId);
        while (Kernel.changingMainScene)
            yield return null;
        Complete();
    }
}

/// <summary>Sets the scene from whose scope <see cref="InjectionSystem"/> resolves.</summary>
public sealed class TaskSetSceneContext : Task
{
    public SceneContext? sceneContext { get; init; }

    protected override void DoStart()
    {
        InjectionSystem.UpdateContext(sceneContext);
        Complete();
    }
}

/// <summary>Unloads a scene if it is loaded, then collects garbage.</summary>
public class TaskUnloadScene : Task
{
    public required string sceneName { get; init; }

    protected override void DoStart()
    {
        if (Engine.Scenes.IsLoaded(sceneName))
            Run(UnloadAndComplete());
        else
            Complete();
    }

    /// <summary>Runs before the scene is unloaded.</summary>
    protected virtual IEnumerator Prepare()
    {
        yield break;
    }

    IEnumerator UnloadAndComplete()
    {
        yield return StartRoutine(Prepare());
        yield return Engine.Scenes.UnloadAsync(sceneName);
        Complete();
        yield return Wait.EndOfFrame;
        Engine.Application.CollectGarbage();
    }
}
