using Autofac;

namespace Orvanta.Core;

/// <summary>Binds the context that all services of a scene, or of the whole program, come from.</summary>
public sealed class DIContainerInstaller(SceneContext context) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(context).ExternallyOwned();
}
