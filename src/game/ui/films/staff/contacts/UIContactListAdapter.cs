using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells menus how full the contact list is.</summary>
public sealed class UIContactListAdapter(IContactListService contactList, IInvestigationsService research, Localization texts)
{
    public int GetTotalContactListCapacity() => contactList.MaxCurrentContacts;

    /// <summary>Such as "Contacts 4/6".</summary>
    public string GetContactsLabel() => $"{texts.Get("UI_CONTACTS")} {contactList.Contacts.Count}/{GetTotalContactListCapacity()}";

    /// <summary>Why nobody can be hired, and all that helps.</summary>
    public string GetFullLabel() =>
        texts.Get(research.CanStillFind(eBonusType.CONTACT_LIST) ? "UI_GACHA_CANT_PURCHASE" : "UI_CONTACTS_FULL");
}
