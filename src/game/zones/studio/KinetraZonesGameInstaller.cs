/*
 * Registers the controllers, factories and services of the zones with Autofac. Controllers and
 * sub-controllers, which keep the state of one building, go through BindNew, while services, pools
 * and listeners go through BindSingle, often under the interface by which others ask for them.
 * Nothing is resolved while these lines run, so a class may be bound before the things it depends
 * on.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Makes the city's zones into the buildings of a film studio.</summary>
public sealed class KinetraZonesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // These four are the products of the delegates that KinetraZoneControllerFactory takes;
        // without one of them that factory can't get its delegate.
        builder.BindNew<KinetraZoneController>();
        builder.BindNew<LocalZoneController>();
        builder.BindNew<ResourceGeneratorZoneController>();
        builder.BindNew<WarehouseZoneController>();
        // These three work as a chain: the static models service finds the template, the model
        // factory makes the record from it, and the controller factory makes the building.
        builder.BindSingle<IZoneControllerFactory, KinetraZoneControllerFactory>();
        builder.BindSingle<IZoneModelFactory, KinetraZoneModelFactory>();
        builder.BindSingle<IZoneStaticModelsService, KinetraZoneStaticModelsService>();
        builder.BindSingle<ISlotEventsListener, KinetraSlotEventsListener>();
        builder.BindSingle<KinetraZonesEventsListenerProxy>();
        builder.BindSingle<IZoneBuildJobViewsPool, KinetraZoneBuildJobViewsPool>();
        // KinetraZoneController asks for this one through a delegate that takes the building, and
        // calls it in Initialize.
        builder.BindNew<ZoneAssignedPeopleSubController>();
        builder.BindNew<ZoneEmployeeSubController>();
        builder.BindNew<ZoneUpgradesSubController>();
        builder.BindNew<ZoneParkingSubController>();
        builder.BindNew<ZoneUsageSubController>();
        builder.BindNew<ZoneInProgressSubController>();
        builder.BindSingle<IZonesSystemSaveService, ZonesSystemSaveService>();
        builder.BindSingle<IZonesInSceneService, ZonesInSceneKinetraService>();
        builder.BindSingle<IZonesHierarchyService, KinetraZonesHierarchyService>();
        builder.BindSingle<IZonesCreationService, KinetraZonesCreationService>();
        builder.BindSingle<IZonesActivationEffectsService, ZonesActivationEffectsService>();
        builder.BindSingle<ISlotControllerFactory, SlotControllerDefaultFactory>();
        builder.BindSingle<IZoneTimedJobEffectsService, ZoneTimedJobEffectsDefaultService>();
        builder.BindSingle<IThematicSetsPrefabsService, ThematicSetsPrefabsService>();
        builder.BindSingle<KinetraZonePersistenceService>();
        builder.BindSingle<UIZonesAdapter>();
        // Keeps the job and loaders of a single film set, so two sets must not share one. Its
        // scenery service and its listener are bound in this method too.
        builder.BindNew<ZoneThematicSetSubController>();
        builder.BindNew<ZoneFilmResourceSubController>();
        builder.BindSingle<ILocalReadyWidgetsPool, LocalReadyWidgetsPool>();
        builder.BindSingle<IFilmInProcessWidgetsPool, FilmInProcessWidgetsPool>();
        builder.BindSingle<IInProcessWidgetsPool, InProcessWidgetsPool>();
        builder.BindSingle<IResourceTokenWidgetsPool, ResourceTokenWidgetsPool>();
        builder.BindSingle<IZonesBonusService, ZonesBonusService>();
        builder.BindSingle<IZonesRequisitesService, ZonesRequisitesService>();
        builder.BindSingle<IZoneFilmResourceEventsListener, ZoneFilmResourceEventsListener>();
        builder.BindSingle<IZoneThematicSetEventsListener, ZoneThematicSetEventsListener>();
        builder.BindSingle<IResourceTokenWidgetsService, ResourceTokenWidgetsService>();
        builder.BindSingle<ZoneMenusService>();
        // LotGoals is handed the lot with each call and remembers nothing about it, so one
        // instance can serve all lots.
        builder.BindSingle<LotGoals>();
        builder.BindSingle<ZonesPassiveIncomeService>();
        builder.BindSingle<GemPayments>();
        builder.BindSingle<ZoneLevelUpService>();
    }
}
