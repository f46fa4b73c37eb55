/*
 * Lets the release, earnings and analysis of films be composed without any logic behind them.
 * Installers that pass interfaces to UnbuiltInstaller bind them to idle proxies, while the others
 * register nothing. The persistence interfaces get their save and load methods from
 * IUnbuiltPersistence.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.FilmRelease
{
    public sealed class FilmReleaseModuleInstaller() : UnbuiltInstaller(typeof(IFilmReleaseService));

    /// <summary>
    /// An empty Autofac module: loading it adds no registration.
    /// </summary>
    public sealed class FilmReleaseGameInstaller : Module;

    public interface IFilmReleaseService : IUnbuilt;
}

namespace Orvanta.Kinetra.Modules.FilmEarnings
{
    public sealed class FilmEarningsModulesInstaller() : UnbuiltInstaller(typeof(IFilmEarningsSystem));

    public sealed class FilmEarningsGameInstaller() : UnbuiltInstaller(typeof(IFilmEarningsPersistenceService));

    /// <summary>
    /// Needs its parameterless constructor, both for the new() constraint of IUnbuiltPersistence
    /// and so that the proxy can answer with a fresh instance instead of null.
    /// </summary>
    public sealed class FilmEarningPersistentModel;

    public interface IFilmEarningsPersistenceService : IUnbuiltPersistence<FilmEarningPersistentModel>;
}

namespace Orvanta.Kinetra.Modules.FilmAnalysis
{
    public sealed class FilmAnalysisModuleInstaller() : UnbuiltInstaller(typeof(IFilmAnalysisSystem));

    public sealed class FilmAnalysisGameInstaller() : UnbuiltInstaller(typeof(IFilmAnalysisPersistenceService));

    public sealed class FilmAnalysisSystemPersistentModel;

    public interface IFilmAnalysisPersistenceService : IUnbuiltPersistence<FilmAnalysisSystemPersistentModel>;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class ReleaseMenusInstaller(KinetraInterface screen) : UnbuiltInstaller(typeof(IReleasePopupController)) { public KinetraInterface Screen => screen; }

    /// <summary>
    /// With no types passed, the loop in the base runs zero times and nothing is bound.
    /// </summary>
    public sealed class AnalysisMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }

    public sealed class BalanceMenuInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
