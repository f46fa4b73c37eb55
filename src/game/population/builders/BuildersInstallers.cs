using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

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
        builder.BindSingle<IBuilderViewsPoolService, BuilderViewsPoolService>()
            .WithParameter(TypedParameter.From(poolViewsParent))
            .WithParameter(TypedParameter.From(builderViewPrefab));
    }
}

public sealed class BuilderModelFactory(IBuildersDataProviderService dataProvider) : IBuilderModelFactory
{
    public BuilderModel Create(int id) => new(dataProvider.GetBuilderSlotType());
}

public sealed class BuildersDataProviderService(IZonesSystem zones) : IBuildersDataProviderService
{
    public string GetResourceName() => "builder";

    public IReadOnlyList<ZoneController> GetCurrentBuildingZones() => zones.Find(zone => zone.Build.IsBuilding);

    public int GetBuilderSlotType() => (int)eSlotType.BUILD_ZONE;
}

/// <summary>Nobody has to be told of what builders do: it can be seen.</summary>
public sealed class BuildersEventsListener : IBuildersEventsListener
{
    public void OnBuilderCreated(BuilderController builder) { }

    public void OnBuilderGoToWork(BuilderController builder) { }

    public void OnBuilderGoToRest(BuilderController builder) { }
}
