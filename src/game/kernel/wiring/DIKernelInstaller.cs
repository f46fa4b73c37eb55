using Autofac;

namespace Orvanta.Core;

/// <summary>Binds the kernel, which outlives all scenes.</summary>
public sealed class DIKernelInstaller(
    KernelSettings settings, GameSettings gameSettings, Kernel kernel, RestartManager restartManager) : Module
{
    /// <summary>The key under which every scene can resolve the root scope.</summary>
    public const string MainContainer = "MainContainer";

    protected override void Load(ContainerBuilder builder)
    {
        builder.Register(context => context.Resolve<ILifetimeScope>())
            .Keyed<ILifetimeScope>(MainContainer).SingleInstance().ExternallyOwned();
        builder.RegisterInstance(settings);
        builder.BindInstance(kernel);
        builder.RegisterInstance(restartManager);
        builder.RegisterInstance(gameSettings);
    }
}
