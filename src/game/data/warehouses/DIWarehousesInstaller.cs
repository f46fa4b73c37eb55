using Autofac;

namespace Orvanta.Core;

/// <summary>Gives every kind of model its store. Kinds that point at others bind a warehouse of their own after this.</summary>
public sealed class DIWarehousesInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.RegisterGeneric(typeof(DataWarehouse<>)).As(typeof(IWarehouse<>)).SingleInstance();
}
