/*
 * Registers what film earnings need in two Autofac modules; the earnings system takes the release
 * data provider that the second one binds, so it resolves only where both are loaded.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmRelease;

namespace Orvanta.Kinetra.Modules.FilmEarnings;

public sealed class FilmEarningsModulesInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IFilmEarningsSystem, FilmEarningsSystem>();
}

public sealed class FilmEarningsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IFilmReleaseDataProviderService, FilmReleaseDataProviderService>();
        builder.BindSingle<IFilmEarningsPersistenceService, FilmEarningsPersistenceService>();
    }
}
