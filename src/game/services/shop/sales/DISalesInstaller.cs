using Autofac;

namespace Orvanta.Core.InApp;

/// <summary>Binds the offers that the server makes to the player.</summary>
public sealed class DISalesInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<SalesSystem>();
        builder.BindSingle<SalesAnalytics>();
        builder.BindSingle<IWarehouse<ISale>, SalesWarehouse>().AsSelf();
        builder.BindNew<Sale>().As<ISale>();
        builder.BindNew<IncrementalSale>().As<IIncrementalSale>();
    }
}
