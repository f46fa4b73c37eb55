using Autofac;
using Orvanta.Core.Game.Base.Model.Seasons;
using Orvanta.Core.Game.Base.System;

namespace Orvanta.Core;

/// <summary>Binds seasons. A game that has some makes them with the two factories, and registers them in the warehouses.</summary>
public sealed class DISeasonsInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<Season>().As<ISeason>();
        builder.BindNew<SeasonReward>().As<ISeasonReward>();
        builder.BindSingle<SeasonsWarehouse>();
        builder.BindSingle<SeasonRewardsWarehouse>();
        builder.BindSingle<SeasonSystem>();
    }
}
