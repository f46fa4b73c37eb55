using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>Binds the flying rewards to the place in the scene where they are shown.</summary>
public sealed class ResourcesEffectsServiceInstaller(ResourcesEffectsView view) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(view).ExternallyOwned();
        builder.BindSingle<IResourcesEffectsService, ResourcesEffectsService>();
    }
}
