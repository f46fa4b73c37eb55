using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>Binds who keeps the hired managers, and what they add.</summary>
public sealed class ManagersModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IKinetraManagerMultipliersService, KinetraManagerMultipliersService>();
        builder.BindSingle<IManagerService, ManagersService>();
        builder.BindSingle<IKinetraManagerService, KinetraManagerService>();
    }
}

/// <summary>Binds where managers are designed, and who hears of a hiring.</summary>
public sealed class ManagersGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IManagerStaticModelsService, ManagerStaticModelsService>();
        builder.BindSingle<IManagersServiceEventListener, ManagersServiceEventListener>();
    }
}
