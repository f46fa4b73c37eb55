/*
 * Registers the wages service and its listener in two Autofac modules; WagesService takes the
 * listener in its constructor, so it needs both.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Wages;

public sealed class WagesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IWagesService, WagesService>();
}

public sealed class WagesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IWagesEventsListener, WagesEventsListener>();
}
