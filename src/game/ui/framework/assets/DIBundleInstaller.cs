using Autofac;

namespace Orvanta.Core;

public sealed class DIBundleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<AssetManager>();
}
