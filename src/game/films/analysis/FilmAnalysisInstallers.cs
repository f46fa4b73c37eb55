/*
 * Registers film analysis in two Autofac modules: the system with its controllers, and the
 * listener, persistence, relations and menu adapter. The controller takes the listener in its
 * constructor, so creating one needs both modules.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

public sealed class FilmAnalysisModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmAnalysisSystem, FilmAnalysisSystem>();
        // A controller holds the model of one film, so it must not be shared as a single instance.
        builder.BindNew<FilmAnalysisController>();
    }
}

public sealed class FilmAnalysisGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmAnalysisEventsListener, FilmAnalysisEventsListener>();
        builder.BindSingle<IFilmAnalysisPersistenceService, FilmAnalysisPersistenceService>();
        builder.BindSingle<IFilmRelationsService, FilmRelationsService>();
        builder.BindSingle<UIFilmAnalysisAdapter>();
    }
}
