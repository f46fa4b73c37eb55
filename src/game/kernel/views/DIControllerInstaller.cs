/*
 * Registers an existing controller under its own type and leaves its disposal to others.
 */
using Autofac;
using Orvanta.Core;

namespace orvanta.game;

public sealed class DIControllerInstaller(PooledByTypeController pooledByTypeController) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(pooledByTypeController).ExternallyOwned();
}
