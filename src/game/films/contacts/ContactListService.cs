using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.ContactList;

public sealed class ContactListService(IContactListBonusService bonuses, IMovieWorkersSystem workers, IDraftSystem drafts)
    : IContactListService
{
    /// <summary>The places that a studio has before any research.</summary>
    public const int MAX_CONTACTS = 6;

    readonly List<MovieWorkerController> contacts = [];

    public IReadOnlyList<MovieWorkerController> Contacts => contacts;

    public int MaxCurrentContacts => MAX_CONTACTS + bonuses.TotalBonusSpots();

    [Inject]
    IContactListEventsListener Listener { get; set; } = null!;

    IEnumerable<MovieWorkerController> Idle => contacts.Where(worker => !worker.IsSpawnedInWorld);

    public void Initialize() => contacts.Clear();

    public void Dispose() => contacts.Clear();

    public MovieWorkerController? Find(int id) => contacts.Find(worker => worker.MovieWorkerModel.persistentModelID == id);

    public List<T> Find<T>(Predicate<T> function) where T : MovieWorkerController =>
        [.. contacts.OfType<T>().Where(worker => function(worker))];

    public void Load(ContactListPersistentModel? record)
    {
        if (record?.Contacts is { } saved)
            contacts.AddRange(saved.Select(workers.CreateMovieWorker).OfType<MovieWorkerController>());
    }

    public void RemoveFromContacts(MovieWorkerController worker)
    {
        if (!contacts.Remove(worker))
            return;
        // A bought casting still lists those who were hired from it. Saved there, the worker would share an id with a newcomer.
        foreach (var draft in drafts.LastGeneratedDrafts.Values.SelectMany(ofType => ofType))
            draft.candidates.Remove(worker);
        Listener.OnContactRemoved(worker);
    }

    public void AddToContacts(MovieWorkerController worker, eDraftType draftType)
    {
        contacts.Insert(0, worker);
        if (draftType == eDraftType.REGULAR)
            drafts.GetLastGeneratedDraft(eDraftType.REGULAR, worker.MovieWorkerModel.PeopleType).candidates.Remove(worker);
    }

    public bool CanDirectlyAddToContacts(int amount) => contacts.Count + amount <= MaxCurrentContacts;

    public IEnumerable<MovieWorkerController> GetAllWorkersOfType(eKinetraPeopleType peopleType) =>
        contacts.Where(worker => worker.MovieWorkerModel.PeopleType == peopleType);

    /// <summary>Who would be missed least among those who aren't on the lot.</summary>
    public MovieWorkerController? GetWeakestIdleContact() => Idle.MinBy(worker => worker.Stats.GetAverageStatPower());

    /// <summary>Whether so many would fit if those who aren't on the lot made room.</summary>
    public bool CanAddCharactersToContacts(int total) => Idle.Count() >= contacts.Count + total - MaxCurrentContacts;
}
