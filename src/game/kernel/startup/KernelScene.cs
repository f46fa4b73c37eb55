using Autofac;
using Autofac.Core;

namespace Orvanta.Core;

/// <summary>Builds the lasting scene: the kernel, its task graphs and the root scope.</summary>
public static class KernelScene
{
    public const string StartSceneName = "Start";
    public const string GameSceneName = "Game";

    /// <summary>The scenes of the game. The splash of the first stays in view until the second is ready.</summary>
    public static SceneModel[] Scenes =>
    [
        new() { id = 0, sceneName = StartSceneName, sceneControllerName = "StartSceneController" },
        new()
        {
            id = 1, sceneName = GameSceneName, sceneControllerName = "GameSceneController", loadType = SceneModel.LOAD_TYPE.ADDITIVE_ASYNC,
        },
    ];

    /// <summary>The game begins with the engine's next frame, in the scene that is active then.</summary>
    /// <param name="installers">The services that all scenes share.</param>
    public static SceneContext Open(GameEngine engine, KernelSettings settings, GameSettings gameSettings, params IModule[] installers)
    {
        var (startUp, restart, inactivity) = (TaskGraphs.StartUp(), TaskGraphs.Restart(), TaskGraphs.Inactivity());
        var kernel = new Kernel { tasks = startUp.Manager };
        var restartManager = new RestartManager { restartTasks = restart.Manager, inactivityTasks = inactivity.Manager };

        var program = new ContainerBuilder();
        program.RegisterModule(new EngineInstaller(engine));
        var context = SceneContext.Open(engine.Scenes.Lasting, program.Build(),
            [.. installers, new DITaskManagerInstaller(new()), new DIKernelInstaller(settings, gameSettings, kernel, restartManager)]);
        engine.Scenes.Lasting.Add(new SceneObject("Kernel") { kernel, restartManager, startUp, restart, inactivity });
        return context;
    }

    /// <summary>The object with a scene's controller and task graphs.</summary>
    public static SceneObject Controller(SceneModel scene, TaskGraph enter, TaskGraph exit) => new(scene.sceneControllerName)
    {
        enter,
        exit,
        new SceneController { enterTasks = enter.Manager, exitTasks = exit.Manager },
    };
}
