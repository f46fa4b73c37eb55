using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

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
        Click("NextButton", "ADD_PHOTO", "NextButton");
    }

    CreateAFilmMenu Wizard => studio.Game.Get<CreateAFilmMenu>();

    FilmController Film => Wizard.Film!;

    Menu? Shown => studio.Game.Get<KinetraUISystem>().CurrentMenu;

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
        Assert.Equal(studio.Game.Get<IContactListService>().Contacts.Reverse(), studio.Film.Crew);
    }

    [Fact]
    public void A_cast_that_the_studio_cannot_pay_is_refused()
    {
        Click("DirectorButton", "AVATAR_0", "ActionButton", "ActorButton_0", "AVATAR_0", "ActionButton");
        Film.Director!.MovieWorkerModel.SetHiringCost(1e6f);

        Click("NextButton");

        Assert.Equal([nameof(CreateAFilmStaffSubmenu)], Warned);
        Assert.Empty(studio.Films.FilmsInProduction);
    }

    [Fact]
    public void Choosing_somebody_who_is_cast_takes_them_off_the_film_and_the_others_move_up()
    {
        var (second, first) = (studio.Hire(eRarityStat.FAMOUS), studio.Hire(eRarityStat.BEGINNER));
        OfferRoles(3);
        Click("ActorButton_0", "AVATAR_0", "ActionButton", "ActorButton_2", "AVATAR_1", "ActionButton");
        Assert.Equal([first, second, null], Film.model.actors);

        Click("ActorButton_2", "AVATAR_0");
        Assert.Contains(Shown!.Object.GetAllInChildren<Label>(), label => label.Text == "Remove");
        Click("StatWidget_tuto");
        Assert.IsType<StatsInfoPopup>(Shown);
        player.GoBack();
        Click("ActionButton");

        Assert.Equal([second, null, null], Film.model.actors);
        Assert.Same(Wizard, Shown);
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

        void Look(string screen) => Assert.Empty(player.SaveWideAndTall($"cast-{screen}-{language}"));
    }

    void OfferRoles(int count)
    {
        Film.model.actors = [.. new MovieWorkerController?[count]];
        Wizard.Refresh();
        player.Wait(.1f);
    }

    void Click(params string[] buttons)
    {
        foreach (var button in buttons)
            player.Click(button);
    }
}
