using Autofac;
using Autofac.Core;

namespace Orvanta.Core;

/// <summary>
/// The services of one scene. They are made when the scene is, serve its components, fall back to those of the whole program,
/// and end with the scene.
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

    /// <summary>Gives a scene its services; from here on, whatever is added to it is served.</summary>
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

    /// <summary>Those of this scene; the parent looks after its own.</summary>
    T[] Own<T>() => [.. Container.Resolve<IEnumerable<T>>().Except(parent.Resolve<IEnumerable<T>>())];
}
