/*
 * Registers with Autofac the classes that directors are made of in one module, and the services
 * that look after film workers in another.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

public sealed class MovieWorkersModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<PeopleStatsSubController>();
        // The type becomes the key by which PeopleBindings.Find gets the maker of a director's
        // model and controller.
        builder.BindPeople<MovieWorkerModel, MovieWorkerController>(eKinetraPeopleType.DIRECTOR);
    }
}

public sealed class MovieWorkersGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IMovieWorkersSystem, MovieWorkersSystem>();
        builder.BindSingle<IMovieWorkersSpawnService, MovieWorkersSpawnService>();
        builder.BindSingle<IKinetraPeopleNameService, KinetraPeopleNameService>();
        builder.BindSingle<IMovieWorkerBonusService, MovieWorkerBonusService>();
    }
}
