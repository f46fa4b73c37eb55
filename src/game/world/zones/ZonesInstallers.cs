/*
 * Registers the zone classes with Autofac in two modules: the core that runs zones, and default
 * answers for what a game may decide. The core relies on services such as the factories, the
 * settings and the pool of build views, so it needs the second module or a game's own
 * registrations beside it.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Zones;

/// <summary>The zones themselves; what a game decides about them comes from its own installer.</summary>
public sealed class ZonesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IZonesSystem, ZonesSystem>();
        // ZoneController asks for this and the next three as Func factories that take the zone;
        // Autofac passes that zone to the constructor and resolves the other parameters itself.
        builder.BindNew<ZoneBuildSubController>();
        builder.BindNew<ZoneHierarchySubController>();
        builder.BindNew<ZoneSlotsSubController>();
        builder.BindNew<ZoneTimedJobsSubController>();
    }
}

/// <summary>Plain answers to everything that a game may decide about its zones.</summary>
public sealed class ZonesGameDefaultInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IZonesHierarchyService, ZonesHierarchyDefaultService>();
        builder.BindSingle<IZonesCreationService, ZonesCreationDefaultService>();
        // ZoneControllerDefaultFactory gets this as a Func that takes the model, so each model has
        // its own controller.
        builder.BindNew<ZoneController>();
        builder.BindSingle<IZoneControllerFactory, ZoneControllerDefaultFactory>();
        builder.BindSingle<IZoneModelFactory, ZoneModelDefaultFactory>();
        builder.BindSingle<IZonesInSceneService, ZonesInSceneDefaultService>();
        builder.BindInstance(new ZoneDefaultSettings());
        builder.BindSingle<ISlotControllerFactory, SlotControllerDefaultFactory>();
        builder.BindSingle<IZoneBuildJobViewsPool, ZoneBuildJobViewsDefaultPool>();
        builder.BindSingle<IZoneTimedJobEffectsService, ZoneTimedJobEffectsDefaultService>();
    }
}
