/*
 * Joins a ContactListWidget and a remark into one tab. The widget is set up at initialization to
 * list every trade and to open the removal popup on a click; Refresh then only redraws the cards
 * and decides on the remark.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The tab with everybody whom the studio can call; a click offers to let them go.</summary>
public sealed class ContactListSubmenu : NavigationSubsection
{
    readonly ContactListWidget contactListWidget = new();
    readonly Remark advice = new("MINA", "UI_CONTACTS_ADVICE");

    protected override IEnumerable<IWidget> Widgets => [contactListWidget];

    [Inject]
    RemoveContactPopupController RemovePopup { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    public UIObject Build() => new PageRoot(this)
    {
        contactListWidget.Build(),
        advice,
    };

    public override void Refresh()
    {
        contactListWidget.Refresh();
        // Hidden for an empty list, where the widget shows its own hint instead.
        advice.IsActive = ContactList.Contacts.Count > 0;
    }

    /// <summary>
    /// UNKNOWN switches the filter by trade off. No film is being cast here, so the duration stays
    /// at the 0 that SetData gives it.
    /// </summary>
    protected override void InitializeInternal() => contactListWidget.SetData(eKinetraPeopleType.UNKNOWN, RemovePopup.Show);
}
