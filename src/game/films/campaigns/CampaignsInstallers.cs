using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>Binds what makes the campaigns of a film.</summary>
public sealed class CampaignsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ICampaignsService, CampaignsService>();
        builder.BindNew<CampaignController>();
    }
}

/// <summary>Binds what campaigns need of the rest of the studio.</summary>
public sealed class CampaignsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ICampaignsEventsListener, CampaignsEventsListener>();
        builder.BindSingle<ICampaignsStaticModelsService, CampaignsStaticModelsService>();
        builder.BindSingle<ICampaignsBonusService, CampaignsBonusService>();
        builder.BindSingle<UIMarketingAdapter>();
    }
}
