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
            foreach (var service in SingleServices(context.Container))
                TryToMake(context.Container, service, missing);

        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    /// <summary>Whatever exists once; the rest is made by somebody who hands over the missing arguments.</summary>
    static IEnumerable<Type> SingleServices(ILifetimeScope scope) => scope.ComponentRegistry.Registrations
        .Where(each => each.Sharing == InstanceSharing.Shared)
        .SelectMany(each => each.Services.OfType<TypedService>())
        .Select(service => service.ServiceType)
        .Distinct();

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
