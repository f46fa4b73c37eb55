using Autofac;
using Orvanta.Core;

namespace Orvanta.Cities;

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
