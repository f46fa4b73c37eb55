/*
 * Registers the film classes with Autofac in two modules: one for the films system and the
 * controllers a film is made of, one for the services around them. The two depend on each other,
 * since FilmsSystem gets its listener from the second module and the services there ask for
 * IFilmsSystem.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Binds films and their production.</summary>
public sealed class FilmsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // FilmsSystem gets at this through a Func<FilmModel, FilmController>, which Autofac
        // derives from the registration.
        builder.BindNew<FilmController>();
        builder.BindSingle<IFilmsSystem, FilmsSystem>();
        builder.BindNew<FilmResourcesSubController>();
        builder.BindNew<FilmCampaignSubController>();
        builder.BindNew<FilmThematicSubController>();
        builder.BindNew<FilmLengthSubController>();
    }
}

/// <summary>Binds what the studio does for its films.</summary>
public sealed class FilmsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmsBonusService, FilmsBonusService>();
        builder.BindSingle<IFilmsEventsListener, FilmsEventsListener>();
        builder.BindSingle<IFilmsNameService, FilmsNameService>();
        builder.BindSingle<IFilmsSystemPersistenceService, FilmsSystemPersistenceService>();
        builder.BindSingle<FilmCrewService>();
        builder.BindSingle<UIFilmsAdapter>();
    }
}
