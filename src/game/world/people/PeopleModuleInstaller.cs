using Autofac;
using Orvanta.Core;
using Orvanta.UnitWalk;

namespace Orvanta.People;

/// <summary>The people themselves; who they are and what they look like comes from the game's own installer.</summary>
public sealed class PeopleModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IPeopleSystem, PeopleSystem>();
        builder.BindNew<PeopleNavigationSubController>();
        builder.BindNew<PeopleAnimationSubController>();
        builder.BindNew<PeopleTimedJobSubController>();
        builder.BindSingle<CityWays>();
    }
}
