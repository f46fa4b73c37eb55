using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Binds the lengths of films.</summary>
public sealed class FilmLengthModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IFilmLengthService, FilmLengthService>();
}

/// <summary>Takes the lengths from the game data.</summary>
public sealed class FilmLengthGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<IFilmLengthStaticModelsService, FilmLengthStaticModelsService>();
}
