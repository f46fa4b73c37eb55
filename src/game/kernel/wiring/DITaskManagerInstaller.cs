/*
 * Registers the given settings object, so each resolve yields that same instance.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DITaskManagerInstaller(TaskManagerSettings settings) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(settings);
}
