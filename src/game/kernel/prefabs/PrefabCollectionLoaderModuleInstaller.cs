using Autofac;

namespace Orvanta.Core;

public sealed class PrefabCollectionLoaderModuleInstaller : Module
{
    /// <summary>Each loader belongs to the view that asks for it, and ends with that.</summary>
    protected override void Load(ContainerBuilder builder) => builder.BindNew<PrefabCollectionLoader>().ExternallyOwned();
}
