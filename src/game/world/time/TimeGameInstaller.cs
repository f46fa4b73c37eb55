using Autofac;
using orvanta.coreserver.controllers;
using Orvanta.Core;

namespace Orvanta.Times;

public sealed class ServerTimeService(ITimeProvider serverTime) : IServerTimeService
{
    public int ServerTimeStamp => serverTime.Time;
}

public sealed class TimeGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ITimeService, TimeService>();
        builder.BindSingle<ITimeEventsListener, TimeEventsListener>();
        builder.BindSingle<IServerTimeService, ServerTimeService>();
    }
}
