using Autofac;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <summary>Gives every kind of model its store.</summary>
public sealed class DIWarehousesInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<CharacterWarehouse>();
        builder.BindSingle<PlayerWarehouse>();
        builder.BindSingle<ProgressWarehouse>();
        builder.BindSingle<ArenasWarehouse>();
        builder.BindSingle<StatisticsWarehouse>();
        builder.BindSingle<ChestWarehouse>();
        builder.BindSingle<QuestsWarehouse>();
        builder.BindSingle<QuestsGroupsWarehouse>();
        builder.BindSingle<SalesWarehouse>();
        builder.BindSingle<IncrementalSalesWarehouse>();
        builder.BindSingle<SeasonsWarehouse>();
        builder.BindSingle<SeasonRewardsWarehouse>();
        builder.BindSingle<ClanWarehouse>();
    }
}
