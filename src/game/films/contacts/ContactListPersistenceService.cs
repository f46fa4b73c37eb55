/*
 * Turns the contacts into their saved form, in list order, and hands a saved block back to the
 * contact list service.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.ContactList;

/// <summary>The contacts' block of a save.</summary>
public sealed class ContactListPersistentModel
{
    /// <summary>
    /// May be null in a save; ContactListService.Load then adds nobody.
    /// </summary>
    public List<MovieWorkerPersistentModel>? Contacts = [];
}

public interface IContactListPersistenceService
{
    ContactListPersistentModel GeneratePersistentData();

    void Load(ContactListPersistentModel? record);
}

public sealed class ContactListPersistenceService(IContactListService contacts) : IContactListPersistenceService
{
    public ContactListPersistentModel GeneratePersistentData() =>
        new() { Contacts = [.. contacts.Contacts.Select(worker => worker.GeneratePersistentData())] };

    /// <summary>
    /// The service appends to its list, so Initialize has to empty it first.
    /// </summary>
    public void Load(ContactListPersistentModel? record) => contacts.Load(record);
}
