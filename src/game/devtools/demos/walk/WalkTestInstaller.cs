using Autofac;
using Orvanta.Core;
using Orvanta.UnitWalk;

namespace Orvanta.Walk.Tests;

/// <summary>Binds a walk system for whatever else is put into the walk scene; the <see cref="WalkDemoController"/> has its own.</summary>
public sealed class WalkTestInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<UnitWalkSystem>();
}
