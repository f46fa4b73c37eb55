/*
 * Registers the balance service in one Autofac module and its listener and menu adapter in
 * another; the service's constructor needs a listener, so the first module alone isn't enough.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.EconomyBalance;

public sealed class EconomyBalanceModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IEconomyBalanceService, EconomyBalanceService>();
}

public sealed class EconomyBalanceGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IEconomyBalanceEventsListener, EconomyBalanceEventsListener>();
        builder.BindSingle<UIEconomyBalanceAdapter>();
    }
}
