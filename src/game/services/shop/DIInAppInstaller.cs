using Autofac;

namespace Orvanta.Core.InApp;

/// <summary>Binds the ways to buy something.</summary>
public sealed class DIInAppInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<InGameSystem>();
}
