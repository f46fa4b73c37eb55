/*
 * Plays the casting step of the film wizard through clicks and compares the crew, the warnings and
 * the open menu with what is expected. The constructor leads a new studio through the idea and
 * focus steps, so a test starts on the cast page with one director and one actor among the
 * contacts. Tests that need more people hire them first, and those that need more roles call
 * OfferRoles before they cast an actor. Buttons are found by name, and the numbers in AVATAR_0 or
 * ActorButton_0 count from zero.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class CastingTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public CastingTests()
    {
        player = new Playtester(studio);
        player.Click("CreateButton");
        player.Click("RandomizerButton");
        foreach (var (kind, card) in new[] { ("Length", "CLIP"), ("Genre", "ACTION"), ("Theme", "WESTERN") })
            Click(kind + "Button", "SelectableButton_" + card, "SelectButton");
        // Next leaves the idea, ADD_PHOTO spends focus on the second page, and the last Next opens
        // the cast page.
        Click("NextButton", "ADD_PHOTO", "NextButton");
    }

    CreateAFilmMenu Wizard => studio.Game.Get<CreateAFilmMenu>();

    FilmController Film => Wizard.Film!;

    IReadOnlyList<MovieWorkerController> Contacts => studio.Game.Get<IContactListService>().Contacts;

    Menu? Shown => studio.Game.Get<KinetraUISystem>().CurrentMenu;

    /// <summary>
    /// Sorted, so that the expected names do not depend on the order of the parts on the screen.
    /// </summary>
    string[] Warned => [.. Wizard.Object.GetAllInChildren<Warning>().Select(warning => warning.Object.Parent!.Name).Order()];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_film_begins_only_with_a_director_and_a_lead_and_shows_who_is_missing()
    {
        Click("NextButton");
        Assert.Equal(["ActorButton_0", "DirectorButton"], Warned);

        Click("DirectorButton", "AVATAR_0", "ActionButton", "NextButton");
        Assert.Equal(["ActorButton_0"], Warned);

        Click("ActorButton_0", "AVATAR_0", "ActionButton", "NextButton");
        Assert.Null(Shown);
        // The crew names the director before the actors, while the contacts hold the actor first,
        // hence the reversal.
        Assert.Equal(Contacts.Reverse(), studio.Film.Crew);
    }

    [Fact]
    public void The_first_card_is_always_somebody_new_until_every_role_is_cast_and_the_popup_closes()
    {
        // Taken before anybody is hired, because a new contact goes to the front and moves these
        // two along.
        var (newcomer, director) = (Contacts[0], Contacts[1]);
        var star = studio.Hire(eRarityStat.FAMOUS);
        // He is the newest contact but belongs to another film, so the first card must show the
        // star instead.
        studio.Hire(eRarityStat.BEGINNER).MovieWorkerModel.SetFilmID(7);
        OfferRoles(3);
        Click("ActorButton_0");

        // The pixel is found once, as the second press has to hit the same spot even if the cards
        // have moved. It comes .05 seconds after the first and must not cast whoever is there by
        // then.
        var starsButton = player.Engine.PixelToPress(player.FindSelectButton(contact: 0));
        player.Press(starsButton);
        player.Wait(.05f);
        player.Press(starsButton);
        player.Wait(1);
        // Crew passes over empty roles: three are offered, yet one name is expected.
        Assert.Equal([star], Film.Crew);
        player.SelectContact(1);
        player.SelectContact(0);
        Assert.Equal([star, newcomer], Film.Crew);
        player.SelectContact(0);

        Assert.Equal([director, star, newcomer], Film.Crew);
        Assert.Same(Wizard, Shown);
    }

    [Fact]
    public void Somebody_who_is_taken_off_on_the_card_can_be_chosen_again_at_once()
    {
        player.Cast();
        Click("ActorButton_0");
        // Nobody is chosen yet, so there is nobody to remove.
        Assert.False(player.Engine.FindOnScreen("RemoveContactButton").Get<ButtonBase>()!.Interactable);

        // The same card works both ways: the first choice takes the actor off, the second casts
        // the actor again.
        player.SelectContact(0);
        Assert.Equal([Contacts[1]], Film.Crew);
        player.SelectContact(0);

        Assert.Equal([Contacts[1], Contacts[0]], Film.Crew);
        Assert.Same(Wizard, Shown);
    }

    [Fact]
    public void A_long_list_stays_where_it_is_from_one_actor_to_the_next_and_else_begins_at_its_top()
    {
        for (var i = 0; i < 6; i++)
            studio.Hire(eRarityStat.BEGINNER);
        OfferRoles(2);
        Click("ActorButton_0");

        // After this choice card 6 must still be in reach. Leaving and opening another role has to
        // bring back card 0.
        player.SelectContact(6);
        Assert.True(player.Engine.IsInReach(player.FindSelectButton(6)));
        player.GoBack();
        Click("ActorButton_1");

        Assert.True(player.Engine.IsInReach(player.FindSelectButton(0)));
    }

    [Fact]
    public void The_cards_mark_a_talent_for_the_film_s_genre_and_no_other()
    {
        for (var i = 0; i < 5; i++)
            studio.Hire(eRarityStat.SUPER_STAR);
        Click("ActorButton_0");

        var marked = Shown!.Object.GetAllInChildren<StatWidget>().Where(stat => stat.IsMarked).Select(stat => stat.IconName).ToArray();
        // Directors are left out because the open list is for an actor's role. ACTION is the genre
        // that the constructor picked.
        var actors = Contacts.Where(contact => contact.MovieWorkerModel.PeopleType == eKinetraPeopleType.ACTOR);
        Assert.Equal(actors.Count(actor => actor.Stats.GenreStats.Contains(eGenreStat.ACTION)), marked.Length);
        Assert.Equal(["icon_genre_action"], marked.Distinct());
    }

    [Fact]
    public void A_cast_that_the_studio_cannot_pay_is_refused()
    {
        player.Cast();
        // Raised after the casting, so that the refusal comes from the Next button and not from
        // the choice of the director.
        Film.Director!.MovieWorkerModel.SetHiringCost(1e6f);

        Click("NextButton");

        Assert.Equal([nameof(CreateAFilmStaffSubmenu), "Figure"], Warned);
        Assert.Empty(studio.Films.FilmsInProduction);
    }

    [Fact]
    public void Choosing_somebody_who_is_cast_takes_them_off_the_film_and_the_others_move_up()
    {
        // The one hired last heads the list, so the first AVATAR_0 is "first". The second choice
        // is made through ActorButton_2 but lands in the lowest free role, which gives [first,
        // second, null].
        var (second, first) = (studio.Hire(eRarityStat.FAMOUS), studio.Hire(eRarityStat.BEGINNER));
        OfferRoles(3);
        Click("ActorButton_0", "AVATAR_0", "ActionButton", "ActorButton_2", "AVATAR_0", "ActionButton");
        Assert.Equal([first, second, null], Film.model.actors);

        Click("ActorButton_2", "AVATAR_1");
        Assert.Contains(Shown!.Object.GetAllInChildren<Label>(), label => label.Text == "Remove");
        // Looking at a stat opens a popup over the card. Going back must keep the card, as the
        // ActionButton then removes its actor and "second" moves up to role 0.
        Click("StatWidget_tuto");
        Assert.IsType<StatsInfoPopup>(Shown);
        player.GoBack();
        Click("ActionButton");

        Assert.Equal([second, null, null], Film.model.actors);
        Assert.Same(Wizard, Shown);
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(450, 800)]
    public void All_roles_of_the_largest_cast_are_in_sight(int width, int height)
    {
        OfferRoles(CreateAFilmStaffSubmenu.MostRoles);
        player.Engine.Screen.Resize(width, height);
        player.Wait(.2f);

        var page = PlaceOf("Cast");
        Assert.All(Enumerable.Range(0, CreateAFilmStaffSubmenu.MostRoles).Select(role => PlaceOf($"ActorButton_{role}")),
            button => Assert.InRange(button.Bottom, page.Top, page.Bottom));

        // Maps the bounds of a part through its canvas, so that the page and the buttons can be
        // compared in the same coordinates.
        SKRect PlaceOf(string name)
        {
            var part = player.Engine.FindOnScreen(name);
            return Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds);
        }
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Every_screen_can_be_read_with_the_smallest_and_the_largest_cast(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        Click("DirectorButton", "AVATAR_0");
        Look("screen-test");
        Click("ActionButton");
        Look("small");

        studio.Hire(eRarityStat.NOTORIOUS);
        studio.Hire(eRarityStat.SUPER_STAR);
        OfferRoles(CreateAFilmStaffSubmenu.MostRoles);
        Click("ActorButton_0", "AVATAR_0", "ActionButton", "ActorButton_1");
        Look("contacts");
        Click("AVATAR_1", "ActionButton");
        Look("large");

        // The language is part of the name, so the pictures of the two cases do not overwrite each
        // other.
        void Look(string screen) => Assert.Empty(player.SaveWideAndTall($"cast-{screen}-{language}"));
    }

    /// <summary>
    /// Puts a new array of empty roles in place of the old one, so actors who were cast before are
    /// lost while the director stays. Refresh then builds the page for the new count, and the wait
    /// lets it settle before the next click.
    /// </summary>
    void OfferRoles(int count)
    {
        Film.model.actors = [.. new MovieWorkerController?[count]];
        Wizard.Refresh();
        player.Wait(.1f);
    }

    /// <summary>
    /// Clicks in the given order, which matters because a click often opens the screen that holds
    /// the next button.
    /// </summary>
    void Click(params string[] buttons)
    {
        foreach (var button in buttons)
            player.Click(button);
    }
}
