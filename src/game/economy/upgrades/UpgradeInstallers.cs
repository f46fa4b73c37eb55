/*
 * Registers the upgrade services in two Autofac modules. UpgradeSystem from the first needs the
 * design data bound by the second, so both must be loaded.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Upgrades;

public sealed class UpgradeModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IUpgradeSystem, UpgradeSystem>();
        // UpgradeSystem creates controllers through a Func that takes the zone id and the model;
        // the container fills in the currency service.
        builder.BindNew<UpgradeController>();
    }
}

public sealed class UpgradeGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IUpgradeRequisitesService, UpgradeRequisitesService>();
        builder.BindSingle<IUpgradesStaticModelsService, UpgradesStaticModelsService>();
    }
}
