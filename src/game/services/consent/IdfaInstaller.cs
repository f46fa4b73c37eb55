/*
 * Registers the consent system with Autofac, so that other classes can receive it.
 */
using Autofac;

namespace Orvanta.Core.Consent;

public sealed class IdfaInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IdfaSystem>();
}
