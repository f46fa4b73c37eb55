#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Films
{
    public sealed class FilmsModuleInstaller() : UnbuiltInstaller(typeof(IFilmsSystem), typeof(IResourceTokenWidgetsService));

    public sealed class FilmsGameInstaller() : UnbuiltInstaller(typeof(IFilmsSystemPersistenceService), typeof(IFilmCrewPlacement));

    public sealed class FilmLengthGameInstaller : Module;

    public sealed class FilmLengthModuleInstaller : Module;

    public sealed class FilmPersistentModel;

    public interface IFilmsSystemPersistenceService : IUnbuiltPersistence<List<FilmPersistentModel>>;

    public interface IFilmCrewPlacement : IUnbuilt { void PlaceCrews(); }
}

namespace Orvanta.Kinetra.Modules.FilmResources
{
    public sealed class FilmResourcesModuleInstaller() : UnbuiltInstaller(typeof(IFilmResourcesSystem));

    public sealed class FilmResourcesGameInstaller : Module;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class RecordingMenusInstaller(KinetraInterface screen) : UnbuiltInstaller(typeof(IFinishFilmPopupController)) { public KinetraInterface Screen => screen; }
}
