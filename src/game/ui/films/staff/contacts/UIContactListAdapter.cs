using Orvanta.Kinetra.Modules.ContactList;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells menus how full the contact list is.</summary>
public sealed class UIContactListAdapter(IContactListService contactList, Localization texts)
{
    public int GetTotalContactListCapacity() => contactList.MaxCurrentContacts;

    /// <summary>Such as "Contacts 4/6".</summary>
    public string GetContactsLabel() => $"{texts.Get("UI_CONTACTS")} {contactList.Contacts.Count}/{GetTotalContactListCapacity()}";
}
