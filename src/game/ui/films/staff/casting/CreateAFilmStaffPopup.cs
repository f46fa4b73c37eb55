using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The contacts who could take the director's chair or a role, each with their wage for this film.</summary>
public sealed class CreateAFilmStaffPopup : KinetraMenu
{
    readonly ContactListWidget contactListWidget = new();
    readonly FilmPosterWidget poster = new();
    readonly FilmSummaryWidget summary = new();
    readonly CreateAFilmResumeBar resumeBar = new();

    Label title = null!;
    Label contactsLabel = null!;
    Label workersLabel = null!;
    FilmController film = null!;

    public override bool ShowHeader => true;

    protected override IEnumerable<IWidget> Widgets => [contactListWidget];

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    UIContactListAdapter Adapter { get; set; } = null!;

    [Inject]
    SelectContactPopupController SelectPopup { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar(icon: "staff").As(out title).As(out closeButton))
        {
            new Halves(
                new Showcase(poster.Build(inTall: 270, inWide: 600), summary.Build()),
                new Column(0)
                {
                    new Row { Text.Head().As(out workersLabel).Grow(), Text.Strong("", Palette.SecondInk).As(out contactsLabel) },
                    contactListWidget.Build(),
                    new Remark("MINA", "UI_CAST_MORE_ADVICE"),
                    new Row(padding: new Padding(0, 20, 0, 0)) { resumeBar.Build().Wide(660) },
                },
                firstShare: .285f),
        },
    };

    public void SetData(FilmController film, eKinetraPeopleType peopleType)
    {
        this.film = film;
        title.Text = Engine.Texts.Get("UI_" + peopleType);
        poster.Show(film);
        summary.SetData(film);
        summary.Refresh();
        resumeBar.SetData(film);
        contactListWidget.SetData(peopleType, SelectPopup.Show);
        contactsLabel.Text = Adapter.GetContactsLabel();
        workersLabel.Text = $"{Engine.Texts.Get($"UI_GACHA_{peopleType}_TITLE")}:{ContactList.GetAllWorkersOfType(peopleType).Count()}";
    }

    public void Refresh()
    {
        contactListWidget.Refresh();
        contactListWidget.SetFilmDuration(film.RemainingRecordingTime);
        resumeBar.Refresh();
    }
}
