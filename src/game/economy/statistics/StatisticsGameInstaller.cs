/*
 * Registers the statistics store, its change listener, its access to the save and
 * KinetraStatisticsService with the container. StatisticsSystem takes the listener and the save
 * access through its constructor.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Statistics;

/// <summary>Binds the statistics of the player's progress.</summary>
public sealed class StatisticsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IStatisticsSystem, StatisticsSystem>();
        builder.BindSingle<IStatisticsEventsListener, StatisticsEventsListener>();
        builder.BindSingle<IStatisticsPersistentDataService, StatisticsPersistentDataService>();
        builder.BindSingle<KinetraStatisticsService>();
    }
}
