/*
 * Registers the statistics system and its counter type when Autofac loads the module.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DIStatisticsSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<StatisticsSystem>();
        builder.BindNew<Statistic>();
    }
}
