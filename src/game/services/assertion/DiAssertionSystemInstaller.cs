/*
 * Hands AssertionSystem to the container when Autofac loads this module.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Frameworks.Assertion.Installers;

public sealed class DiAssertionSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<AssertionSystem>();
}
