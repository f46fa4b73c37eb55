/*
 * Shows two tabs of candidates beside the poster and summary of the film that is being cast.
 * CreateAFilmStaffPopupController calls SetData for the role to fill, both before the popup is
 * shown and while it is open, when it moves on to the next role. SetData hands the trade to both
 * tabs and opens the first; Refresh only renews the figures and the navigation for the role
 * already set.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>Who could take the director's chair or a role: the contacts, with their wages for this film, and whoever is in a box.</summary>
public sealed class CreateAFilmStaffPopup : KinetraMenu
{
    readonly ContactsSubmenu contactsSubmenu = new();
    readonly VipSubmenu vipSubmenu = new();
    readonly FilmPosterWidget poster = new();
    readonly FilmSummaryWidget summary = new();
    readonly CreateAFilmResumeBar resumeBar = new();

    SubsectionNavigationWidget subsectionNavigation = null!;
    TabBar tabBar = null!;
    Label title = null!;
    Label roleLabel = null!;
    Label contactsLabel = null!;
    Label workersLabel = null!;
    FilmController film = null!;
    eKinetraPeopleType peopleType;

    public override bool ShowHeader => true;

    protected override IEnumerable<IWidget> Widgets => [subsectionNavigation, contactsSubmenu, vipSubmenu];

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    UIContactListAdapter Adapter { get; set; } = null!;

    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar(icon: "staff", note: "").As(out title).Noting(out roleLabel).As(out closeButton))
        {
            new Halves(
                new Showcase(poster.Build(inTall: 270, inWide: 600), summary.Build()),
                new Column
                {
                    new TabBar(
                        new Tab("ContactsTab", "UI_CONTACTS", contactsSubmenu), new Tab("BoxesTab", "UI_SCOUT_PACKS", vipSubmenu))
                        .As(out subsectionNavigation).Keep(out tabBar),
                    new Pages { contactsSubmenu.Build(), vipSubmenu.Build() },
                    new Row
                    {
                        resumeBar.Build().Wide(660),
                        new Column(0)
                        {
                            Text.Strong(alignment: TextAlignment.Right).As(out workersLabel),
                            Text.Strong("", Palette.SecondInk, TextAlignment.Right).As(out contactsLabel),
                        }.Grow(),
                    },
                },
                firstShare: .285f),
        },
    };

    /// <param name="role">Among the actors; 0 for the director.</param>
    public void SetData(FilmController film, eKinetraPeopleType peopleType, int role)
    {
        // Going on to another role of the same trade while the popup is open keeps the scroll
        // position; a new opening or a change of trade starts at the top. The comparison must come
        // before the field is overwritten below.
        if (!IsVisible || peopleType != this.peopleType)
            contactsSubmenu.ScrollToTop();
        (this.film, this.peopleType) = (film, peopleType);
        title.Text = Engine.Texts.Get("UI_" + peopleType);
        // Roles count from 0 but their text keys from 1, so role 0 reads UI_ROLE_1. The text is
        // set for a director too, whose label is then hidden.
        roleLabel.Text = Engine.Texts.Get($"UI_ROLE_{role + 1}");
        roleLabel.Object.IsActive = peopleType == eKinetraPeopleType.ACTOR;
        poster.Show(film);
        summary.SetData(film);
        summary.Refresh();
        resumeBar.SetData(film);
        ShowFigures();
        contactsSubmenu.SetData(peopleType, film);
        vipSubmenu.SetData(peopleType, film.Genre);
        // While the bar is hidden the player can't use it to leave the tab that is opened below.
        tabBar.IsActive = Tutorials.IsSchoolOver;
        // Comes last, when both tabs hold the data of the new role. Index 0 is the contacts, so
        // going on to the next role also leads away from the boxes.
        subsectionNavigation.ShowSubsection(0);
    }

    public void Refresh()
    {
        ShowFigures();
        subsectionNavigation.Refresh();
    }

    /// <summary>In a popup over this one, somebody may have been let go, or gems bought.</summary>
    protected override void GainFocusInternal()
    {
        base.GainFocusInternal();
        // At an elapsed time of zero the refresh is skipped; the figures are fresh then, since the
        // controller calls SetData before ShowMenu.
        if (VisibleElapsedTime > 0)
            Refresh();
    }

    /// <summary>
    /// Reads the peopleType field and refreshes the resume bar, so SetData has to assign the trade
    /// and give the bar its film first.
    /// </summary>
    void ShowFigures()
    {
        contactsLabel.Text = Adapter.GetContactsLabel();
        // For ACTOR the key is UI_GACHA_ACTOR_TITLE. The count has no check for busy or
        // preselected workers, unlike HasCandidate in the controller, so it can be above zero when
        // nobody is free.
        workersLabel.Text = $"{Engine.Texts.Get($"UI_GACHA_{peopleType}_TITLE")}: {ContactList.GetAllWorkersOfType(peopleType).Count()}";
        resumeBar.Refresh();
    }
}
