using Autofac;

namespace Orvanta.Core;

public sealed class PrefabCollectionLoaderModuleInstaller : Module
{
    /// <summary>Each loader is owned and disposed by the view that resolves it.</summary>
    protected override void Load(ContainerBuilder builder) => builder.BindNew<PrefabCollectionLoader>().ExternallyOwned();
}
