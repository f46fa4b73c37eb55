/*
 * Binds the formula service and the perks calculator in separate modules; the calculator takes
 * IExpressionsService in its constructor, so it can't be resolved without that binding.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Expressions;

namespace Orvanta.Kinetra.Modules.Perks;

public sealed class ExpressionsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IExpressionsService, ExpressionsService>();
}

public sealed class PerksCalculatorModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IPerksCalculatorService, PerksCalculatorService>();
}
