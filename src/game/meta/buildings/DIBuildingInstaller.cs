using Autofac;
using orvanta.buildings;

namespace Orvanta.Core;

/// <summary>Binds the buildings engine and the game's way to it. Its server calls are bound with all others.</summary>
public sealed class DIBuildingInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<Building>();
        builder.BindInstance(new BuildingsController());
        builder.BindSingle<BuildingSystem>();
    }
}
