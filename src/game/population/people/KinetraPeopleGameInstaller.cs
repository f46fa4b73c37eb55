/*
 * Registers the services that supply people's templates, models, controllers, views, visuals and
 * persistent ids, each behind its interface.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Binds what the people of this studio are made of. Their figures wait below the given object.</summary>
public sealed class KinetraPeopleGameInstaller(SceneObject peoplePoolContainer) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // Autofac matches this parameter by its type, SceneObject, and hands it to this service
        // alone, so the pool gets its container without a registration of its own.
        builder.BindSingle<IPeopleViewsPoolService, KinetraPeopleViewsPoolService>()
            .WithParameter(TypedParameter.From(peoplePoolContainer));
        builder.BindSingle<IPeopleControllerFactory, KinetraPeopleControllerFactory>();
        builder.BindSingle<IPeopleModelFactory, KinetraPeopleModelFactory>();
        builder.BindSingle<IPeopleStaticModelsService, KinetraPeopleStaticModelsService>();
        builder.BindSingle<IPeopleVisualPrefabsService, KinetraPeopleVisualPrefabsService>();
        builder.BindSingle<IPeoplePersistentIDService, KinetraPeoplePersistentIDService>();
    }
}
