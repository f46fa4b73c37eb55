/*
 * Reacts to changes in the contact list by removing workers who are gone for good, refreshing the
 * menu, saving and logging.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.ContactList;

public sealed class ContactListEventsListener(IMovieWorkersSystem workers) : IContactListEventsListener
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IContactListMenuEventsListener Menu { get; set; } = null!;

    /// <summary>
    /// ContactListService has already taken the worker off its list and out of the drafts. The
    /// worker is removed from the system before the save, so that the save is made without them.
    /// </summary>
    public void OnContactRemoved(MovieWorkerController worker)
    {
        workers.RemoveMovieWorker(worker);
        Menu.Refresh();
        SaveService.Save();
        Log(worker, "contact removed");
    }

    public void OnMoveToContacts(MovieWorkerController worker)
    {
        SaveService.Save();
        Menu.Refresh();
        Log(worker, "move to contacts");
    }

    public void OnPushToCachedList(MovieWorkerController worker) => Log(worker, "push to cached list");

    /// <summary>
    /// Removes the worker from the system as well, but neither refreshes the menu nor saves.
    /// </summary>
    public void OnPushedOutOfCachedList(MovieWorkerController worker)
    {
        workers.RemoveMovieWorker(worker);
        Log(worker, "pushed out of cached list");
    }

    static void Log(MovieWorkerController worker, string what) =>
        Debug.Log($"#ContactListEventsListener: {worker.MovieWorkerModel.persistentModelID} {what}");
}
