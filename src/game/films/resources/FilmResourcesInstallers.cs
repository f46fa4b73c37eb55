/*
 * Registers the film resource classes in two modules. The first binds the queue system and the
 * resources it creates; the second binds the designs, bonuses, availability and generators that
 * the system's constructor asks for, along with the event listener and the UI adapter.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>Binds the queues of the departments.</summary>
public sealed class FilmResourcesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmResourcesSystem, FilmResourcesSystem>();
        // The system creates these through FilmResourceController.Factory: Autofac takes the model
        // from the caller and the time provider from the container.
        builder.BindNew<FilmResourceController>();
    }
}

/// <summary>Lets the studio's workplaces be the ones that produce film resources.</summary>
public sealed class FilmResourcesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmResourcesEventsListener, FilmResourcesEventsListener>();
        builder.BindSingle<IFilmResourcesStaticModelsService, FilmResourcesStaticModelsService>();
        builder.BindSingle<IFilmResourcesBonusService, FilmResourcesBonusService>();
        builder.BindSingle<IFilmResourcesAvailabilityService, FilmResourcesAvailabilityService>();
        builder.BindSingle<IFilmResourcesGeneratorsService, FilmResourcesGeneratorsService>();
        builder.BindSingle<UIFilmResourcesAdapter>();
    }
}
