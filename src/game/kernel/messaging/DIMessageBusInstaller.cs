/*
 * Registers the scene's bus and the controller around it, both created as soon as the container is
 * built.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Messaging;

public sealed class DIMessageBusInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<MessageBus>().AutoActivate();
        builder.BindSingle<IMessageBusGlobalSubscriber, MessageBusController>().AutoActivate();
    }
}
