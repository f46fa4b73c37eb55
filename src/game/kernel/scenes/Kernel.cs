using System.Collections;

namespace Orvanta.Core;

/// <summary>Starts the game and changes scenes. It lives in the lasting scene, which outlives all others.</summary>
public sealed class Kernel : Component, IInitializable
{
    const int FRAME_RATE = 60;

    Routine? start;
    Routine? sceneChange;
    bool hasLoadingScreenFinishedShowing;

    /// <summary>The start-up procedure; it runs again when the game restarts.</summary>
    public TaskManager? tasks { get; init; }

    [Inject]
    public KernelSettings settings { get; private set; } = null!;

    /// <summary>The player's account and the design data, for code that only has the kernel.</summary>
    [Inject]
    public UserModel player { get; private set; } = null!;

    [Inject]
    public IGameStaticModel gameData { get; private set; } = null!;

    /// <summary>The scene that the game is in, or is changing to.</summary>
    public SceneModel? currentScene { get; private set; }

    public SceneModel? previousScene { get; private set; }

    public bool changingMainScene { get; private set; }

    /// <summary>While the next scene loads, no other change may begin.</summary>
    public bool enterMainSceneLocked { get; private set; }

    SceneController? CurrentController => currentScene?.FindController(Engine.Scenes);

    public void Initialize()
    {
        Engine.Time.TargetFrameRate = FRAME_RATE;
        currentScene = settings.GetSceneByName(Engine.Scenes.Active?.Name);
        if (currentScene is null)
            Engine.Log.Warning("The initial scene isn't defined in KernelSettings. Add it to fix the error.");
        StartTasks();
    }

    /// <summary>Runs the start-up procedure, then enters the current scene.</summary>
    public void StartTasks()
    {
        Engine.Log.Info("#Kernel# Kernel initialized. Start tasks can now be started.");
        start = StartRoutine(RunStartTasks());
    }

    public void StopTasks()
    {
        start?.Stop();
        start = null;
        tasks?.StopTasks();
        CurrentController?.StopTasks();
    }

    public void EnterScene(int sceneId, LoadingScreen? loadingScreen = null)
    {
        if (settings.GetSceneById(sceneId) is { } scene)
            EnterScene(scene, loadingScreen);
        else
            Engine.Log.Error($"The scene doesn't exist, id: {sceneId}");
    }

    public void EnterScene(SceneModel newScene, LoadingScreen? loadingScreen = null)
    {
        if (newScene is { sceneControllerName: "", isAdditive: true })
        {
            StartRoutine(SceneLoad.LoadScene(Engine.Scenes, newScene));
            return;
        }
        if (enterMainSceneLocked)
        {
            Engine.Log.Error("EnterScene ignored, already changing scene");
            return;
        }
        sceneChange?.Stop();
        sceneChange = StartRoutine(ChangeMainScene(newScene, loadingScreen));
    }

    /// <summary>Goes back to the scene before this one, also in the middle of a change.</summary>
    public void RestartScene()
    {
        if (changingMainScene)
        {
            sceneChange?.Stop();
            changingMainScene = enterMainSceneLocked = false;
        }
        if (previousScene is not null)
            EnterScene(previousScene);
    }

    public void MarksLoadingScreenAsShown() => hasLoadingScreenFinishedShowing = true;

    IEnumerator RunStartTasks()
    {
        Engine.Log.Info("#Kernel# Starting kernel initial tasks.");
        tasks?.StartTasks();
        while (tasks is { bootCompleted: false })
            yield return null;

        try
        {
            (CurrentController ?? throw new InvalidOperationException($"The scene {currentScene?.sceneName} has no controller.")).Enter();
        }
        catch (Exception error)
        {
            Engine.Log.Warning("Unable to enter current scene from kernel: " + error);
        }
    }

    IEnumerator ChangeMainScene(SceneModel newScene, LoadingScreen? loadingScreen)
    {
        changingMainScene = enterMainSceneLocked = true;
        previousScene = currentScene;
        previousScene?.loadProgress = 0;
        currentScene = newScene;
        if (loadingScreen is { IsVisible: false })
        {
            loadingScreen.Show();
            while (!hasLoadingScreenFinishedShowing)
                yield return null;
        }

        if (previousScene?.FindController(Engine.Scenes) is { } left)
            yield return StartRoutine(left.ExitAndWait());
        Engine.Application.CollectGarbage();

        if (!Engine.Scenes.IsLoaded(newScene.sceneName))
        {
            var loading = StartRoutine(SceneLoad.LoadScene(Engine.Scenes, newScene));
            while (!loading.IsDone)
            {
                loadingScreen?.Progress = newScene.loadProgress;
                yield return null;
            }
            loadingScreen?.Progress = 1;
            if (!Engine.Scenes.IsLoaded(newScene.sceneName))
                Engine.Scenes.Find<IStartFailureListener>()?.OnStartFailed();
        }
        enterMainSceneLocked = false;

        // The first scene is entered after the start-up procedure only, which a restart runs next.
        if (newScene.id != settings.initialSceneId && CurrentController is { } entered)
            yield return StartRoutine(entered.EnterAndWait());

        loadingScreen?.Hide();
        hasLoadingScreenFinishedShowing = false;
        newScene.loadProgress = 0;
        changingMainScene = false;
    }
}
