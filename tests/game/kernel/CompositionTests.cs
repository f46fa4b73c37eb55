using Autofac;
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Game.Tests.Kernel;

public class CompositionTests
{
    [Fact]
    public void Every_service_of_the_game_can_be_made()
    {
        using var engine = new GameEngine();
        StudioProgram.Open(engine, new GameOptions { DataFolder = Path.GetTempPath(), ServerUrl = "http://localhost/" });
        engine.Scenes.Load(KernelScene.GameSceneName, additive: true);

        var missing = new SortedSet<string>();
        foreach (var context in engine.Scenes.FindAll<SceneContext>())
            foreach (var service in context.Container.ComponentRegistry.Registrations.SelectMany(each => each.Services).OfType<TypedService>())
                if (!service.ServiceType.ContainsGenericParameters)
                    TryToMake(context.Container, service.ServiceType, missing);

        Assert.Empty(missing);
    }

    static void TryToMake(ILifetimeScope scope, Type service, SortedSet<string> missing)
    {
        try
        {
            scope.Resolve(service);
        }
        catch (DependencyResolutionException error)
        {
            missing.Add(error.GetBaseException().Message);
        }
    }
}
