/*
 * Registers the crew system in one module and, in the other, the four services that its
 * constructor takes besides the user controller.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Builders;

public sealed class BuildersModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IBuildersSystem, BuildersSystem>();
}

/// <summary>What this studio's builders look like and where they are needed.</summary>
public sealed class BuildersGameInstaller(SceneObject poolViewsParent, Template builderViewPrefab) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IBuilderModelFactory, BuilderModelFactory>();
        builder.BindSingle<IBuildersDataProviderService, BuildersDataProviderService>();
        builder.BindSingle<IBuildersEventsListener, BuildersEventsListener>();
        // Autofac matches these parameters by type: the SceneObject becomes the pool's container
        // and the Template its prefab. They reach this service alone, so neither has to be
        // registered for everybody.
        builder.BindSingle<IBuilderViewsPoolService, BuilderViewsPoolService>()
            .WithParameter(TypedParameter.From(poolViewsParent))
            .WithParameter(TypedParameter.From(builderViewPrefab));
    }
}
