using Autofac;

namespace Orvanta.Core;

/// <summary>Binds the component context of a scene's scope or the root scope.</summary>
public sealed class DIContainerInstaller(SceneContext context) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(context).ExternallyOwned();
}
