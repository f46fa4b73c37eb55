using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Binds what answers for the studio's bonuses.</summary>
public sealed class BonusGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // The applicators write into this model and KinetraBonusService reads from it, so both
        // must get the same instance; with two, research would be granted but never counted.
        builder.BindSingle<BonusRuntimeModel>();
        builder.BindSingle<IBonusService, KinetraBonusService>();
        builder.BindSingle<IBonusEventsListener, KinetraBonusEventsListener>();
        builder.BindSingle<IZonesUpgradesBonusService, ZonesUpgradesBonusService>();
        builder.BindSingle<IBonusStaticModelsService, KinetraBonusStaticModelsService>();
    }
}
