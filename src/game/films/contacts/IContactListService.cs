using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.ContactList;

/// <summary>The directors and actors whom the studio can call for a film.</summary>
public interface IContactListService
{
    /// <summary>The newest first.</summary>
    IReadOnlyList<MovieWorkerController> Contacts { get; }

    int MaxCurrentContacts { get; }

    void Initialize();

    void Dispose();

    /// <param name="id">A persistent id.</param>
    MovieWorkerController? Find(int id);

    List<T> Find<T>(Predicate<T> function) where T : MovieWorkerController;

    void Load(ContactListPersistentModel? record);

    /// <summary>Lets somebody go, for good.</summary>
    void RemoveFromContacts(MovieWorkerController worker);

    /// <summary>Hires, even when the list is full: ask <see cref="CanDirectlyAddToContacts"/> first.</summary>
    void AddToContacts(MovieWorkerController worker, eDraftType draftType);

    bool CanDirectlyAddToContacts(int amount);

    IEnumerable<MovieWorkerController> GetAllWorkersOfType(eKinetraPeopleType peopleType);
}

public interface IContactListBonusService
{
    int TotalBonusSpots();

    int GetCachedListSpotsMultiplier();
}

public interface IContactListEventsListener
{
    void OnContactRemoved(MovieWorkerController worker);

    void OnMoveToContacts(MovieWorkerController worker);

    void OnPushToCachedList(MovieWorkerController worker);

    void OnPushedOutOfCachedList(MovieWorkerController worker);
}
