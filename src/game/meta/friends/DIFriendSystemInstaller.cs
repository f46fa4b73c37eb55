/*
 * Registers FriendsSystem and has Autofac create it once the container is built.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DIFriendSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<FriendsSystem>().AutoActivate();
}
