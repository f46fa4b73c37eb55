/*
 * Registers special events with the container. SpecialEventsInstaller loads the two other modules,
 * one for the event logic and one for the services tied to this game, then adds the popups and the
 * alert tab itself. The types meet only through constructor and property injection, so one left
 * out here shows up as a failed resolve.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.SpecialEvents;

/// <summary>Installs special events with their screens.</summary>
public sealed class SpecialEventsInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule(new SpecialEventsModuleInstaller());
        builder.RegisterModule(new SpecialEventsGameInstaller());
        builder.BindMenu<SpecialEventsPopup, SpecialEventsPopupController>(screen);
        builder.BindMenu<SpecialEventsRewardsPopup, SpecialEventsRewardsPopupController>(screen);
        // The container hands out this one widget but, being told it is externally owned, does not
        // dispose it.
        builder.BindInstance(new SpecialEventsAlertWidget()).ExternallyOwned();
    }
}

public sealed class SpecialEventsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ISpecialEventsService, SpecialEventsService>();
        // Serves the Func that takes a SpecialEventModel: the caller passes the model, the
        // container supplies listener and time.
        builder.BindNew<SpecialEventController>();
    }
}

public sealed class SpecialEventsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ISpecialEventStaticModelsService, SpecialEventStaticModelsService>();
        builder.BindSingle<ISpecialEventRewardsService, SpecialEventRewardsService>();
        builder.BindSingle<SpecialEventsSpawnService>();
        builder.BindSingle<SpecialEventsClock>();
        builder.BindSingle<ISpecialEventsSpawnEventListener, SpecialEventsSpawnEventListener>();
        builder.BindSingle<UISpecialEventsAdapter>();
    }
}
