/*
 * Registers the reputation classes with the container in two modules: one for the fame and its
 * saving, one for the listener that the fame reports to.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Reputation;

public sealed class ReputationModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // Bound by its class, since the persistence service needs Restore, which
        // IReputationService does not offer.
        builder.BindSingle<ReputationService>();
        builder.BindSingle<IReputationPersistenceService, ReputationPersistenceService>();
    }
}

public sealed class ReputationGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IReputationEventsListener, ReputationEventsListener>();
}
