/*
 * Registers the game clock, the listener for its events and the server clock under their
 * interfaces.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Times;

public sealed class TimeGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ITimeService, TimeService>();
        builder.BindSingle<ITimeEventsListener, TimeEventsListener>();
        builder.BindSingle<IServerTimeService, ServerTimeService>();
    }
}
