using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Wages;

public sealed class WagesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IWagesService, WagesService>();
}

public sealed class WagesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IWagesEventsListener, WagesEventsListener>();
}

/// <summary>Shows the balance that the wages leave.</summary>
public sealed class WagesEventsListener : IWagesEventsListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    public void OnWagesUpdated(float totalWageCost) => Header.RefreshEconomyBalance();
}
