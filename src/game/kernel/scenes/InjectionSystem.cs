using Autofac;

namespace Orvanta.Core;

/// <summary>A service locator for code without injection; it uses the scene that <see cref="TaskSetSceneContext"/> named last.</summary>
public static class InjectionSystem
{
    public static ILifetimeScope? Container { get; set; }

    public static void UpdateContext(SceneContext? context) => Container = context?.Container;
}
