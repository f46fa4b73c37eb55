/*
 * Puts the scouting tab and the contacts tab into one sheet, with a label about the contacts in
 * its title bar. Each time it opens, PreShow gives the scouting tab its listener, selects the
 * first tab and renews the label. ContactListMenuController implements the listener and calls
 * Refresh after a hire, so that both tabs and the label agree again.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>Where new directors and actors are scouted, and old ones are let go.</summary>
public sealed class ContactListMenu : KinetraMenu
{
    readonly ContactListSubmenu contactsSubmenu = new();

    SubsectionNavigationWidget subsectionNavigation = null!;
    Label contactsLabel = null!;

    public ScoutPanelSubMenu ScoutSubMenu { get; } = new();

    protected override IEnumerable<IWidget> Widgets => [subsectionNavigation, ScoutSubMenu, contactsSubmenu];

    [Inject]
    UIContactListAdapter Adapter { get; set; } = null!;

    [Inject]
    IContactListMenuEventsListener Listener { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar("UI_CONTACT_LIST", "staff") { Text.Head("", Palette.Gold).As(out contactsLabel) }.As(out closeButton))
        {
            // The order matters: ShowSubsection(0) in PreShow means the scouting tab, and the
            // pages below are listed in the same order as the tabs.
            new TabBar(new Tab("ScoutTab", "UI_SCOUT", ScoutSubMenu), new Tab("ContactsTab", "UI_CONTACTS", contactsSubmenu))
                .As(out subsectionNavigation),
            new Pages { ScoutSubMenu.Build(), contactsSubmenu.Build() },
        },
    };

    /// <summary>
    /// Renews both tabs whichever is open, because a hire changes the candidates as well as the
    /// contacts.
    /// </summary>
    public void Refresh()
    {
        ScoutSubMenu.Refresh();
        contactsSubmenu.Refresh();
        contactsLabel.Text = Adapter.GetContactsLabel();
    }

    protected override void PreShow()
    {
        base.PreShow();
        // The listener is handed over before the tab is opened, so that it is in place by the time
        // the player can click.
        ScoutSubMenu.SetData(Listener);
        subsectionNavigation.ShowSubsection(0);
        contactsLabel.Text = Adapter.GetContactsLabel();
    }
}

public interface IContactListMenuEventsListener
{
    void Refresh();

    /// <summary>The player wants to hire a candidate.</summary>
    void OnAddButtonClicked(MovieWorkerController worker);
}
