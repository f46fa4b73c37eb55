/*
 * Lists workers as cards from a pool, filtered by trade. SetData only stores the trade and the
 * click callback; Refresh then renews the cards and the hint for an empty list. Genre and duration
 * of the film are set separately. Derived classes can change who is listed, which card is made and
 * when the hint appears.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>Hears what the player does with the people of a list.</summary>
public interface IContactListWidgetEventsListener
{
    void OnStaffThumbClicked(MovieWorkerController worker);

    void OnContactRemoveButtonClicked(MovieWorkerController worker);
}

/// <summary>The cards of the studio's contacts, or of those of one trade.</summary>
public class ContactListWidget : BaseWidget, IContactListWidgetEventsListener
{
    PooledRows<StaffInfoWidget> cards = null!;
    Action<MovieWorkerController, float>? callback;
    eKinetraPeopleType peopleType;
    float filmDuration;

    /// <summary>Of the film that is being cast; UNKNOWN where there is none.</summary>
    public eGenreStat FilmGenre { get; set; }

    protected UIObject NoContactsPanel { get; private set; } = null!;

    protected virtual IEnumerable<MovieWorkerController> Listed => ContactList.Find<MovieWorkerController>(IsCorrectType);

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    BinaryChoicePopupController ChoicePopup { get; set; } = null!;

    public UIObject Build() => new ScrollArea("Contacts")
    {
        this,
        (NoContactsPanel = new Hint { new Advice("MINA", "UI_NO_CONTACTS") }.Hidden()),
        new TileGrid(StaffInfoWidget.Width) { (cards = new(() => CreateCard().Build())) },
    };

    /// <param name="peopleType">UNKNOWN for everybody.</param>
    /// <param name="callback">Is given whoever was clicked, and the film's duration.</param>
    public void SetData(eKinetraPeopleType peopleType, Action<MovieWorkerController, float>? callback) =>
        (this.peopleType, this.callback, filmDuration) = (peopleType, callback, 0);

    /// <summary>
    /// With ACTOR set, only workers whose model says ACTOR pass; with UNKNOWN the model isn't
    /// looked at.
    /// </summary>
    public bool IsCorrectType(MovieWorkerController worker) =>
        peopleType == eKinetraPeopleType.UNKNOWN || worker.MovieWorkerModel.PeopleType == peopleType;

    public void Refresh()
    {
        SpawnWidgets();
        CheckIfThereIsContacts();
    }

    /// <summary>
    /// A pooled card may have shown somebody else before, so each property is set anew, including
    /// marks that may have to be switched off.
    /// </summary>
    public void SpawnWidgets() => cards.Renew(Listed.Index(), (card, contact) =>
    {
        card.SetWorker(contact.Item);
        card.SetCallback(callback);
        card.SetFilmDuration(filmDuration);
        card.MarkGenre(FilmGenre);
        card.SetIndex(contact.Index);
        // Chosen means picked for a film that isn't in production yet: somebody preselected who is
        // already working on a film gets no mark.
        card.SetChosen(contact.Item.MovieWorkerModel is { IsPreselected: true, IsWorkingOnFilm: false });
    });

    public void DespawnWidgets() => cards.Clear();

    /// <summary>
    /// Updates the cards on show without a full Refresh, while later ones get the value from the
    /// field. Call it after SetData, which puts the duration back to 0.
    /// </summary>
    public void SetFilmDuration(float seconds)
    {
        filmDuration = seconds;
        foreach (var card in cards.Shown)
            card.SetFilmDuration(seconds);
    }

    /// <summary>
    /// Judges by all contacts, not by the filtered list: with three directors and no actor, a list
    /// of actors is empty but shows no hint. A derived class can override this.
    /// </summary>
    public virtual void CheckIfThereIsContacts() => NoContactsPanel.IsActive = ContactList.Contacts.Count == 0;

    public void OnStaffThumbClicked(MovieWorkerController worker) { }

    /// <summary>
    /// Nothing is removed until the player's choice runs the action. The redraw follows the
    /// removal, so that the card disappears with its contact.
    /// </summary>
    public void OnContactRemoveButtonClicked(MovieWorkerController worker) =>
        ChoicePopup.Show(Engine.Texts.Get("UI_CONTACT_LIST_REMOVE_WARNING"), null, () =>
        {
            ContactList.RemoveFromContacts(worker);
            Refresh();
        });

    protected virtual StaffInfoWidget CreateCard() => new();

    protected override void DisposeInternal() => DespawnWidgets();
}
