/*
 * Registers LocalPushService as the push service, with the token registration and the controller
 * that use it.
 */
using Autofac;

namespace Orvanta.Core.Push;

public sealed class PushMessagingInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IPushService, LocalPushService>();
        builder.BindNew<PushTokenRegistration>();
        builder.BindSingle<PushMessagingController>();
    }
}
