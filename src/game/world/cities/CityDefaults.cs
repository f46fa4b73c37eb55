using Autofac;
using Orvanta.Core;
using Orvanta.Zones;

namespace Orvanta.Cities;

/// <summary>Makes a zone for every view in the city's scene, then tells each what it lies in.</summary>
public sealed class CityZonesDefaultService(IZonesCreationService creation, IZonesHierarchyService hierarchy) : ICityZonesService
{
    public void InitializeScene()
    {
        creation.Create();
        hierarchy.ResolveHierarchy();
    }

    public void DisposeScene() { }
}

/// <summary>The cities themselves; what a game decides about them comes from its own installer.</summary>
public sealed class CityModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ICitySystem, CitySystem>();
        builder.BindSingle<CitiesDictionary>();
        builder.BindNew<CityModel>();
        builder.BindNew<CityController>();
    }
}
