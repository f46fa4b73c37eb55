#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.MovieWorkers
{
    public sealed class MovieWorkersModuleInstaller : Module;

    public sealed class MovieWorkersGameInstaller() : UnbuiltInstaller(typeof(IMovieWorkersSystem));
}

namespace Orvanta.Kinetra.Modules.Actors
{
    public sealed class ActorsModuleInstaller : Module;

    public sealed class ActorsGameInstaller : Module;

    public sealed class ActorAnimationsModuleInstaller : Module;

    public sealed class ActorAnimationsGameInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.Stats
{
    public sealed class StatsGameInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.Drafts
{
    public sealed class DraftModuleInstaller() : UnbuiltInstaller(typeof(IDraftSystem), typeof(IDraftPersistenceService));

    public sealed class DraftGameInstaller : Module;

    public interface IDraftSystem : IUnbuilt;

    public sealed class DraftSystemPersistentModel;

    public interface IDraftPersistenceService : IUnbuiltPersistence<DraftSystemPersistentModel>;
}

namespace Orvanta.Kinetra.Modules.ContactList
{
    public sealed class ContactListModuleInstaller() : UnbuiltInstaller(typeof(IContactListService), typeof(IContactListPersistenceService));

    public sealed class ContactListGameInstaller : Module;

    public sealed class ContactListPersistentModel;

    public interface IContactListPersistenceService : IUnbuiltPersistence<ContactListPersistentModel>;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class StaffMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
