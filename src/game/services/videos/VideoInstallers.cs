using Autofac;
using Orvanta.Core;
using Orvanta.Core.VideoAds;

namespace Orvanta.Kinetra.Modules.Videos;

/// <summary>Binds the ad system with its one provider. The service behind it plays in a menu, and is bound with the menus.</summary>
public sealed class DIVideoAdInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<VideoAdProvider, AdMediationVideoProvider>();
        builder.BindSingle<VideoAdSystem>();
    }
}

public sealed class VideoModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<DIVideoAdInstaller>();
        builder.BindSingle<IVideoService, VideoService>();
    }
}

public sealed class VideoGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IVideoNoAdsService, VideoNoAdsService>();
        builder.BindSingle<IVideoEventsProxy, VideoEventsProxy>();
    }
}
