using Autofac;

namespace Orvanta.Core;

/// <summary>Lets code that nobody serves find the services of the scene that <see cref="TaskSetSceneContext"/> has named last.</summary>
public static class InjectionSystem
{
    public static ILifetimeScope? Container { get; set; }

    public static void UpdateContext(SceneContext? context) => Container = context?.Container;
}
