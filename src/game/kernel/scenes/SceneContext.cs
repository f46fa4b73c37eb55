using Autofac;
using Autofac.Core;

namespace Orvanta.Core;

/// <summary>
/// The lifetime scope of one scene: a child of the root scope that injects the scene's components and is disposed with the scene.
/// </summary>
public sealed class SceneContext : Component, IUpdated
{
    readonly ILifetimeScope parent;
    ITickable[] tickables = [];

    SceneContext(Scene scene, ILifetimeScope parent, IModule[] installers)
    {
        this.parent = parent;
        Container = parent.BeginLifetimeScope(scene.Name, builder =>
        {
            builder.RegisterInstance(scene);
            builder.RegisterModule(new DIContainerInstaller(this));
            foreach (var installer in installers)
                builder.RegisterModule(installer);
        });
    }

    public ILifetimeScope Container { get; }

    /// <summary>Creates a scene's scope; everything added to the scene afterwards is injected from it.</summary>
    public static SceneContext Open(Scene scene, ILifetimeScope parent, params IModule[] installers)
    {
        var context = new SceneContext(scene, parent, installers);
        scene.Injector = context.Container.Resolve<IInjector>();
        scene.OnUnloaded = context.Container.Dispose;
        scene.Add(new SceneObject("Context") { context });
        return context;
    }

    void IUpdated.Update(float delta)
    {
        foreach (var each in tickables)
            each.Tick();
    }

    protected override void OnStart()
    {
        foreach (var each in Own<IInitializable>())
            each.Initialize();
        tickables = Own<ITickable>();
    }

    /// <summary>Only those of this scope; the parent scope handles its own.</summary>
    T[] Own<T>() => [.. Container.Resolve<IEnumerable<T>>().Except(parent.Resolve<IEnumerable<T>>())];
}
