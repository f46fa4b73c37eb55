/*
 * Registers the release service with its persistence in one module, and its listener with the
 * payments in another.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.FilmRelease;

public sealed class FilmReleaseModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmReleaseService, FilmReleaseService>();
        builder.BindSingle<IFilmReleasePersistenceService, FilmReleasePersistenceService>();
    }
}

public sealed class FilmReleaseGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmReleaseEventsListener, FilmReleaseEventsListener>();
        // SingleInstance makes whoever asks for ReleasePayments in this container share one
        // object.
        builder.BindNew<ReleasePayments>().SingleInstance();
    }
}
