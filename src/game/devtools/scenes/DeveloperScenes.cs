using Autofac;
using Autofac.Core;
using Orvanta.Core;

namespace Orvanta.Kinetra.DevTools;

/// <summary>Scenes that show one framework each. The chosen one takes the city's place, after the usual start screen and login.</summary>
/// <param name="name">One of <see cref="Names"/>.</param>
public sealed class DeveloperScenes(string name)
{
    static readonly Dictionary<string, SceneBuilder> builders = new()
    {
        ["walk"] = WalkScene.Build,
        ["machines"] = MachinesScene.Build,
        ["dialog"] = DialogScene.Build,
        ["example"] = ExampleScene.Build,
        ["buildings"] = SampleScenes.BuildBuildings,
        ["inventory"] = SampleScenes.BuildInventory,
    };

    /// <summary>Where the example's level list leads: every level is the walk scene.</summary>
    readonly SceneModel level = new() { id = LevelCellView.LevelSceneId, sceneName = "Level", sceneControllerName = "LevelController" };

    /// <param name="program">The root lifetime scope.</param>
    /// <param name="enter">Takes the tasks that have to run before the scene is shown.</param>
    delegate void SceneBuilder(Scene scene, ILifetimeScope program, TaskGraph enter);

    public static IReadOnlyCollection<string> Names => builders.Keys;

    /// <summary>All scenes that the kernel has to know.</summary>
    public SceneModel[] Scenes => [.. KernelScene.Scenes, level];

    /// <summary>For the root scope.</summary>
    public IModule[] Installers => [new SampleServerInstaller()];

    public void ReplaceGameScene(Scenes scenes, ILifetimeScope program)
    {
        Register(KernelScene.Scenes[1], builders[name]);
        Register(level, WalkScene.Build);

        void Register(SceneModel model, SceneBuilder build) => scenes.Register(model.sceneName, scene =>
        {
            var enter = new TaskGraph("Enter tasks").Then(new TaskLoadVolumeData());
            build(scene, program, enter);
            enter.Then(new TaskUnloadStartScene { sceneName = KernelScene.StartSceneName });
            scene.Add(KernelScene.Controller(model, enter, new TaskGraph("Exit tasks")));
        });
    }
}
