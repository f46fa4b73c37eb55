using Autofac;

namespace Orvanta.Core;

/// <summary>Binds the program's core, which outlives all scenes.</summary>
public sealed class DIKernelInstaller(
    KernelSettings settings, GameSettings gameSettings, Kernel kernel, RestartManager restartManager) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(settings);
        builder.BindInstance(kernel);
        builder.RegisterInstance(restartManager);
        builder.RegisterInstance(gameSettings);
    }
}
