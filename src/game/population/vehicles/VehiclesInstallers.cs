/*
 * Registers the vehicle services with Autofac, in two pairs of modules that rely on each other.
 * VehiclesSystem takes the factory, the views pool and the prefabs service that
 * VehiclesGameInstaller binds, and MovieWorkersVehicleService takes the two providers that
 * MovieWorkersVehiclesGameInstaller binds. Leaving out one module of a pair therefore fails only
 * when the service is resolved, not when it is registered.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Vehicles;

public sealed class VehiclesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<VehicleNavigationSubController>();
        builder.BindSingle<IVehiclesSystem, VehiclesSystem>();
    }
}

/// <param name="poolContainer">The container of pooled vehicles.</param>
public sealed class VehiclesGameInstaller(SceneObject poolContainer) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(StudioVehicles.Pools);
        builder.BindSingle<IVehicleControllerFactory, KinetraVehicleControllerFactory>();
        // The scene object is handed over by its type, so it fills the pool's SceneObject
        // parameter, and Autofac resolves the settings from its registrations.
        builder.BindSingle<IVehicleViewsPool, KinetraVehicleViewsPool>().WithParameter(TypedParameter.From(poolContainer));
        builder.BindSingle<IVehicleViewPrefabsService, KinetraVehicleViewPrefabsService>();
    }
}

public sealed class MovieWorkersVehiclesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IMovieWorkersVehicleService, MovieWorkersVehicleService>();
}

public sealed class MovieWorkersVehiclesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IPathsProviderService, PathsProviderService>();
        builder.BindSingle<IParkingSpotProviderService, ParkingSpotProviderService>();
    }
}
