/*
 * Registers the ranking controller with default settings, so rankings expire after 1800.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DIRankingInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindInstance(new RankingSettings());
        builder.BindSingle<RankingController>();
    }
}
