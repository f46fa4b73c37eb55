using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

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

/// <summary>Shows what the studio earns whenever a source opens or dries up.</summary>
public sealed class EconomyBalanceEventsListener : IEconomyBalanceEventsListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    public void OnEconomyBalanceTick(float moneyEarned) { }

    public void OnExternalIncomeAdded() => Header.RefreshEconomyBalance();

    public void OnExternalIncomeRemoved() => Header.RefreshEconomyBalance();
}
