/*
 * Registers the booster code with Autofac in two modules. One binds just the booster system, the
 * other its services, factories and controllers. The system's constructor takes four interfaces
 * that the second module binds, so the first doesn't suffice alone.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

public sealed class VideoBoosterModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IVideoBoosterSystem, VideoBoosterSystem>();
}

public sealed class VideoBoosterGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IVideoBoosterViewProvider, VideoBoosterViewProvider>();
        builder.BindSingle<IVideoBoosterStaticModelsService, VideoBoosterStaticModelsService>();
        builder.BindSingle<IVideoBoosterModelFactory, VideoBoosterModelFactory>();
        builder.BindSingle<IVideoBoosterEventsListener, VideoBoosterEventsListener>();
        builder.BindSingle<IVideoBoosterControllerFactory, VideoBoosterControllerFactory>();
        builder.BindSingle<IVideoBoosterBonusService, VideoBoosterBonusService>();
        builder.BindSingle<KinetraBoosterAnalyticsService>();
        builder.BindSingle<KinetraVideoBoosterService>();
        // The controller factory asks for these as functions from a model to a controller; a
        // shared instance would keep the first model it got.
        builder.BindNew<SoftCurrencyVideoBoosterController>();
        builder.BindNew<HardCurrencyVideoBoosterController>();
        builder.BindNew<MoreHypeVideoBoosterController>();
        builder.BindNew<MoreResourcesVideoBoosterController>();
    }
}
