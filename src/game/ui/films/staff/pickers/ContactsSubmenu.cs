/*
 * Casts contacts of one trade for a film. ContactsSubmenu hands the trade and genre to the list
 * widget in SetData and the remaining recording time in Refresh, so SetData must come first. The
 * list makes cards that report to it, and a press on a card's select button goes on to the popup's
 * listener.
 */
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

    FilmController film = null!;
    ScrollView scrollView = null!;

    protected override IEnumerable<IWidget> Widgets => [contactListWidget];

    public UIObject Build() => new PageRoot(this)
    {
        contactListWidget.Build().Holding([new Remark("MINA", "UI_CAST_MORE_ADVICE")]).As(out scrollView),
    };

    public void SetData(eKinetraPeopleType peopleType, FilmController film)
    {
        this.film = film;
        contactListWidget.SetData(peopleType);
        contactListWidget.FilmGenre = film.Genre;
    }

    public void ScrollToTop() => scrollView.GoToStart();

    public override void Refresh()
    {
        contactListWidget.Refresh();
        // Read again on every Refresh because the remaining time changes; the genre is handed over
        // just once, in SetData.
        contactListWidget.SetFilmDuration(film.RemainingRecordingTime);
    }
}

public interface IContactsSubmenuEventsListener : IContactListWidgetEventsListener
{
    void OnSelectContactButtonClicked(MovieWorkerController selectedWorker);
}

/// <summary>A list whose cards carry their own buttons. A click on the card itself asks for a screen test.</summary>
public sealed class ContactListSubmenuWidget : ContactListWidget, IContactsSubmenuEventsListener
{
    /// <summary>Whoever is cast already comes last: the first card would undo the choice before.</summary>
    protected override IEnumerable<MovieWorkerController> Listed =>
        base.Listed.OrderBy(worker => worker.MovieWorkerModel is { IsPreselected: true } or { IsWorkingOnFilm: true });

    [Inject]
    ICreateAFilmStaffPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    [Inject]
    SelectContactPopupController ScreenTest { get; set; } = null!;

    public void SetData(eKinetraPeopleType peopleType) => SetData(peopleType, ScreenTest.Show);

    public override void CheckIfThereIsContacts()
    {
        NoContactsPanel.IsActive = !Listed.Any();
        // The tutorial is tried only when there is at least one contact in the list.
        if (!NoContactsPanel.IsActive)
            Tutorials.TryToStartTutorial(eKinetraTutorial.Tutorial11);
    }

    public void OnSelectContactButtonClicked(MovieWorkerController selectedWorker)
    {
        // The choice is reported before the next role is asked for, so that the listener still
        // deals with the role it was made for.
        Listener.OnStaffHired(selectedWorker);
        Listener.ShowNextRole();
    }

    protected override StaffInfoWidget CreateCard()
    {
        var card = new StaffInfoContactSelectWidget();
        // Without this the select button would do nothing: the card checks that its listener is an
        // IContactsSubmenuEventsListener, which this list is.
        card.SetListener(this);
        return card;
    }
}
