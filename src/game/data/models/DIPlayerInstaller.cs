using Autofac;

namespace Orvanta.Core;

/// <summary>For a scene that shares one <see cref="Player"/> among its services. The studio keeps its players in their warehouse.</summary>
public sealed class DIPlayerInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<Player>().UsingConstructor();
}
