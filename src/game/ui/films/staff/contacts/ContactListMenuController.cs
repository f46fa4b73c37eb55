/*
 * Adds a scouted candidate to the contacts, then redraws the menu and saves. Somebody already
 * listed is passed over silently, and a list without room brings up an error popup; in both cases
 * nothing is changed or saved.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Hires those whom the scouts have found, as long as the list has room.</summary>
public sealed class ContactListMenuController : MenuController<ContactListMenu>, IContactListMenuController, IContactListMenuEventsListener
{
    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    UIContactListAdapter Adapter { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    public void Refresh() => menu.Refresh();

    public void OnAddButtonClicked(MovieWorkerController worker)
    {
        // Comes before the check for room, so that a second click on somebody who has just taken
        // the last place brings up no error.
        if (ContactList.Contacts.Contains(worker))
            return;
        if (!ContactList.CanDirectlyAddToContacts(1))
        {
            ErrorPopup.Show(Adapter.GetFullLabel());
            return;
        }
        ContactList.AddToContacts(worker, eDraftType.REGULAR);
        // The scouting tab hears of the hire before the menu redraws it, and the save comes last
        // so that it includes the new contact.
        menu.ScoutSubMenu.OnMovieWorkerAddedToContacts(worker);
        menu.Refresh();
        SaveService.Save();
    }
}
