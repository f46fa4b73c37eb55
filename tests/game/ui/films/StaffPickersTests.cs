/*
 * Tests the lists from which staff are picked: the cards of the contacts tab, the paged thumbnails
 * and the line on experience. The constructor hires two people, plans a film and lays all three
 * widgets on one sheet in the main menu. The tab shows actors for the planned film, while the list
 * starts without a filter. Substituted listeners record who was cast and whose thumbnail was
 * clicked.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

/// <summary>Not all of these pickers stand in a menu of the game, so the test gives them a sheet of their own.</summary>
public sealed class StaffPickersTests : IDisposable
{
    readonly ICreateAFilmStaffPopupEventsListener casting = Substitute.For<ICreateAFilmStaffPopupEventsListener>();
    readonly IContactListWidgetEventsListener listener = Substitute.For<IContactListWidgetEventsListener>();
    readonly ContactsSubmenu tab = new();
    readonly PaginationStaffListWidget list = new();
    readonly StaffExperienceWidget crewLine = new();
    readonly OpenedStudio studio;
    readonly Playtester player;
    readonly MovieWorkerController busy, star;

    public StaffPickersTests()
    {
        // The tab is given no listener by the test, so the casting substitute has to reach it
        // through the container.
        studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(casting));
        player = new Playtester(studio);
        var film = studio.PlanFilm();
        (busy, star) = (studio.Hire(eRarityStat.NOTORIOUS), studio.Hire(eRarityStat.SUPER_STAR));
        // Any film other than the planned one will do: it makes this actor busy, so the card can't
        // be used to cast him.
        busy.MovieWorkerModel.SetFilmID(7);
        // More spots than people are needed so that the list has empty places and a second page.
        studio.Game.Get<BonusRuntimeModel>().ContactListSpots.AddBonus("MORE_PAGES", 2);

        var sheet = new WideSheet(new TitleBar("UI_CONTACT_LIST", "staff"))
        {
            new Halves(new Column { list.Build(), crewLine.Build() }, new Pages { tab.Build() }, firstShare: .46f),
        };
        // The upper margin is the height of the header, which keeps the sheet below it.
        sheet.Rect.FillParent(Spacing.SheetMargin, KinetraHeaderWidget.Height, Spacing.SheetMargin, Spacing.SheetMargin);
        studio.Game.Get<KinetraMainMenu>().Object.Add(sheet);
        tab.Initialize();
        tab.SetData(eKinetraPeopleType.ACTOR, film);
        tab.Refresh();
        tab.Show();
        list.Initialize();
        list.SetData(listener);
        // UNKNOWN stands for no filter, so directors and actors are listed together.
        list.Refresh(eKinetraPeopleType.UNKNOWN);
        player.Wait(1);
    }

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Cards_cast_and_let_go_of_those_who_are_free()
    {
        var cards = tab.Object.GetAllInChildren<StaffInfoContactSelectWidget>();
        // In order: the star, who is free; the busy actor, whose button is dead; and the actor
        // already cast in the planned film, who can be let go.
        Assert.Equal([(true, "Select"), (false, "Select"), (true, "Deselect")], cards.Select(SelectButtonOf));

        player.Click("SelectContactButton");
        casting.Received(1).OnStaffHired(star);
        // Removing somebody asks first, and the contact leaves the list only after ConfirmButton.
        player.Click("RemoveContactButton");
        player.Click("ConfirmButton");

        Assert.DoesNotContain(star, studio.Game.Get<IContactListService>().Contacts);
        Assert.Equal(2, tab.Object.GetAllInChildren<StaffInfoWidget>().Count);

        // The search starts at the parent because the button does not lie inside the card's own
        // object. Single fails if a card had no such button or two of them.
        static (bool, string) SelectButtonOf(StaffInfoWidget card)
        {
            var button = card.Object.Parent!.GetAllInChildren<ButtonBase>().Single(each => each.Object.Name == "SelectContactButton");
            return (button.Interactable, button.Object.GetInChildren<Label>()!.Text);
        }
    }

    [Fact]
    public void Thumbnails_fill_pages_of_five_up_to_the_size_of_the_list()
    {
        // The list has eight places, split 5 + 3. Three actors and a director fill four of them,
        // and empty places are null entries that still count towards the page.
        Assert.Equal([(5, 4), (3, 0)], list.Widgets.Select(page => (page.Workers.Count, page.Workers.Count(worker => worker is not null))));

        player.Click("StaffThumb");
        listener.Received(1).OnStaffThumbClicked(star);
        // Called directly, as if the thumbnail of the busy actor had been clicked. Single below
        // then proves that the earlier selection was cleared.
        list.OnStaffThumbClicked(busy);
        Assert.Same(busy, list.Widgets.SelectMany(page => page.StaffThumbWidgets).Single(thumb => thumb.Selected).WorkerController);

        crewLine.SetData(busy);
        crewLine.Refresh();
        Assert.Empty(player.SaveWideAndTall("staff-pickers"));

        list.Refresh(eKinetraPeopleType.DIRECTOR);
        // The filter leaves one director, yet the pages keep their size.
        Assert.Equal([(5, 1), (3, 0)], list.Widgets.Select(page => (page.Workers.Count, page.Workers.Count(worker => worker is not null))));
    }
}
