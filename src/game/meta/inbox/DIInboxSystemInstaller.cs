/*
 * Registers CoreInBoxSystem and has Autofac create it as soon as the container is built.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Systems;

namespace Orvanta.Game.Installers;

public sealed class DIInboxSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<CoreInBoxSystem>().AutoActivate();
}
