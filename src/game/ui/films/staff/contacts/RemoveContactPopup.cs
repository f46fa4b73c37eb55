/*
 * Shows a worker with a button that removes them from the studio's contacts. Show fills the popup
 * and opens it, and the click handler reads the worker back from the popup, so the controller
 * keeps no copy of its own.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>A last look at somebody who is about to be let go.</summary>
public sealed class RemoveContactPopup() : StaffActionPopup("UI_REMOVE_CONTACT_TITLE", new("MINA", "UI_CONTACT_LIST_REMOVE_WARNING"));

public interface IRemoveContactPopupEventsListener
{
    void OnRemoveButtonClicked();
}

public sealed class RemoveContactPopupController : MenuController<RemoveContactPopup>, IRemoveContactPopupEventsListener
{
    [Inject]
    IContactListService ContactList { get; set; } = null!;

    /// <summary>
    /// The parameters match the callback of ContactListWidget, which lets ContactListSubmenu pass
    /// this method to it directly.
    /// </summary>
    public void Show(MovieWorkerController worker, float movieDuration)
    {
        menu.SetData(worker, menu.Engine.Texts.Get("UI_REMOVE"), StaffActionPopup.RemoveColor, OnRemoveButtonClicked, movieDuration);
        ShowMenu();
    }

    public void OnRemoveButtonClicked()
    {
        // Without a worker nothing is removed, but the popup still closes.
        if (menu.WorkerController is { } worker)
            ContactList.RemoveFromContacts(worker);
        HideMenu();
    }
}
