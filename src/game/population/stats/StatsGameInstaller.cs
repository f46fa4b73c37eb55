/*
 * Registers the stats generator together with the model factory that its constructor needs, each
 * under its interface.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Stats;

public sealed class StatsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IStatsGeneratorService, StatsGeneratorService>();
        builder.BindSingle<IStatModelFactory, StatModelFactory>();
    }
}
