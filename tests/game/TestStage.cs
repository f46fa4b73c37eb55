/*
 * Sets up an engine and opens its lasting scene with two layers of services: the program's
 * container, built first, and the installers that the caller passes for the scene. Time moves only
 * through Step.
 */
using Autofac;
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests;

/// <summary>An engine whose lasting scene has the services that every scene needs, and whose log can be read.</summary>
sealed class TestStage : IDisposable
{
    public TestStage(params IModule[] installers)
    {
        // The fixed seed makes random choices repeat from run to run.
        Engine = new GameEngine(new EngineServices { Random = new Random(1) });
        // Listening starts before the scene opens, so messages from its setup are logged too.
        Engine.Log.Written += entry => Log.Add(entry.Message);
        var program = new ContainerBuilder();
        program.RegisterModule(new EngineInstaller(Engine));
        program.RegisterModule(new DIMessageBusInstaller());
        program.RegisterModule(new DITaskManagerInstaller(new TaskManagerSettings()));
        Services = SceneContext.Open(Scene, program.Build(), installers).Container;
    }

    public GameEngine Engine { get; }

    public Scene Scene => Engine.Scenes.Lasting;

    public ILifetimeScope Services { get; }

    public List<string> Log { get; } = [];

    public void Step(int frames = 1, float seconds = .1f)
    {
        for (var i = 0; i < frames; i++)
            Engine.Step(seconds);
    }

    public void Dispose() => Engine.Dispose();
}
