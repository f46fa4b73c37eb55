/*
 * Registers the character factory and has Autofac create it as soon as the container is built.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DICharacterInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<CharacterFactory>().AutoActivate();
}
