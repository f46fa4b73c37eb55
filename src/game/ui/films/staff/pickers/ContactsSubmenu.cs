using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>A tab on which the contacts of one trade are cast straight from their cards.</summary>
public sealed class ContactsSubmenu : NavigationSubsection
{
    readonly ContactListSubmenuWidget contactListWidget = new();
    readonly CreateAFilmResumeBar resumeBar = new();

    protected override IEnumerable<IWidget> Widgets => [contactListWidget];

    public UIObject Build() => new PageRoot(this) { contactListWidget.Build(), new Divider(), resumeBar.Build() };

    public void SetData(eKinetraPeopleType peopleType, FilmController film)
    {
        contactListWidget.SetData(peopleType);
        resumeBar.SetData(film);
    }

    public override void Refresh()
    {
        contactListWidget.Refresh();
        resumeBar.Refresh();
    }
}

public interface IContactsSubmenuEventsListener : IContactListWidgetEventsListener
{
    void OnSelectContactButtonClicked(MovieWorkerController selectedWorker);
}

/// <summary>A list whose cards carry their own buttons.</summary>
public sealed class ContactListSubmenuWidget : ContactListWidget, IContactsSubmenuEventsListener
{
    [Inject]
    ICreateAFilmStaffPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    public void SetData(eKinetraPeopleType peopleType) => SetData(peopleType, null);

    public override void CheckIfThereIsContacts()
    {
        NoContactsPanel.IsActive = Listed.Count == 0;
        if (!NoContactsPanel.IsActive)
            Tutorials.TryToStartTutorial(eKinetraTutorial.Tutorial11);
    }

    public void OnSelectContactButtonClicked(MovieWorkerController selectedWorker) => Listener.OnStaffHired(selectedWorker);

    protected override StaffInfoWidget CreateCard()
    {
        var card = new StaffInfoContactSelectWidget();
        card.SetListener(this);
        return card;
    }
}
