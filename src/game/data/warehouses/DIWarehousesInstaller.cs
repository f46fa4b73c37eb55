using Autofac;

namespace Orvanta.Core;

/// <summary>Gives the models their stores; those of sales, seasons, clans and fights come with their frameworks.</summary>
public sealed class DIWarehousesInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<BuildingWarehouse>();
        builder.BindSingle<ItemWarehouse>();
        builder.BindSingle<InventoryWarehouse>();
        builder.BindSingle<CharacterWarehouse>();
        builder.BindSingle<PlayerWarehouse>();
        builder.BindSingle<ProgressWarehouse>();
        builder.BindSingle<ArenasWarehouse>();
        builder.BindSingle<StatisticsWarehouse>();
        builder.BindSingle<ChestWarehouse>();
        builder.BindSingle<QuestsWarehouse>();
        builder.BindSingle<QuestsGroupsWarehouse>();
        builder.BindSingle<IncrementalSalesWarehouse>();
    }
}
