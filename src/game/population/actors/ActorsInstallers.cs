/*
 * Four Autofac modules register what actors need: the skin swapper, the model and controller for
 * people of type ACTOR, and the services for role costumes and for animations. Autofac calls each
 * Load while the container is being built, so these methods only register types and resolve none.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Actors;

public sealed class ActorsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<PeopleSkinSubController>();
        builder.BindPeople<ActorModel, ActorController>(eKinetraPeopleType.ACTOR);
    }
}

public sealed class ActorsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IThematicRolePrefabsService, ThematicRolePrefabsService>();
}

public sealed class ActorAnimationsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IActorAnimationsService, ActorAnimationsService>();
}

public sealed class ActorAnimationsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<IActorAnimationsStaticModelsService, ActorAnimationsStaticModelsService>();
}
