using Autofac;
using Orvanta.Core;

namespace Orvanta.Game.Installers;

/// <summary>Has the container initialize the dispatcher once and tick it in every frame.</summary>
public sealed class DIBuildingsEventsDispatcher : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<BuildingsEventsDispatcher>();
}
