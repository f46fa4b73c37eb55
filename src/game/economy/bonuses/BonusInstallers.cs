using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Binds the keeper of the bonuses that research grants.</summary>
public sealed class BonusInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IBonusSystem, BonusSystem>();
}

/// <summary>Binds the kinds of bonus that a film studio knows.</summary>
public sealed class BonusModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IBonusApplicatorFactory, KinetraBonusApplicatorFactory>();
}
