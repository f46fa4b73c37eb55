/*
 * Registers the engine, its listed parts and the system clock as existing instances that the
 * container does not dispose.
 */
using Autofac;

namespace Orvanta.Core;

/// <summary>Binds the engine and its parts, so that services can ask for the one they need.</summary>
public sealed class EngineInstaller(GameEngine engine) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        Bind(engine);
        Bind(engine.Log);
        Bind(engine.MainThread);
        Bind(engine.Application);
        Bind(engine.Time);
        Bind(engine.Random);
        Bind(engine.Preferences);
        Bind(engine.Files);
        Bind(engine.Web);
        Bind(engine.Texts);
        Bind(engine.Routines);
        Bind(engine.Tweens);
        Bind(engine.Templates);
        Bind(engine.Screen);
        Bind(engine.World);
        Bind(engine.Interface);
        Bind(engine.Input);
        Bind(engine.Scenes);
        Bind(TimeProvider.System);
        // One for each scope, since it resolves from the scope it is given; a shared one would
        // miss services bound only in a scene.
        builder.RegisterType<ScopeInjector>().As<IInjector>().InstancePerLifetimeScope();

        // T is inferred from the declared type of the argument, so a part is resolved by that type
        // and not by its runtime class.
        void Bind<T>(T part) where T : class => builder.RegisterInstance(part).ExternallyOwned();
    }
}
