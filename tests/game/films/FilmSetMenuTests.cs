/*
 * Plays through the menu of a film set as a user would, with a Playtester clicking in an opened
 * studio. Some tests go through the menu from idea to premiere, others bring the film to a state
 * through the studio first and then look at what the menu offers. Layout is checked in wide and
 * tall windows and in two languages. The studio is a field that lives for one test case and is
 * disposed after it, so the Playtester must be made from it inside the test.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Game.Tests.Films;

/// <summary>The menu of a film set leads to the film that is made there.</summary>
public sealed class FilmSetMenuTests : IDisposable
{
    const string Set = "F01_LOCAL_1";

    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(720, 1280)]
    public void A_film_goes_from_the_idea_to_the_premiere_in_the_menu_of_its_set(int width, int height)
    {
        var player = new Playtester(studio, width, height);
        player.Tap(Set);
        player.Click("CreateFilmButton");
        player.ChooseAnIdea();
        player.Click("NextButton");
        player.SpendFocusPoints("PHOTO", "PHOTO", "PHOTO");
        player.CastFirstContacts();
        // Casting leads back to the menu of the set by itself; the clicks below rely on it being
        // open without another tap.
        Assert.IsType<ZoneMenu>(player.OpenMenu);

        player.Click("CompleteFilmButton");
        player.Click("FinishFilmButton", secondsAfter: 2);
        Assert.True(studio.Film.HasFinishedProduction);

        player.Click("ReleaseFilmButton");
        player.WatchPremiere();
        Assert.Empty(studio.Films.FilmsInProduction);
        // The set offers a new film again, so the released one no longer occupies it.
        Assert.NotNull(player.Engine.Scenes.FindObject("CreateFilmButton"));
        Assert.Empty(studio.Game.Errors);
    }

    [Fact]
    public void A_film_that_wraps_while_the_menu_is_open_can_be_released_there()
    {
        var player = new Playtester(studio);
        studio.ShootFilm(until: eFilmState.RECORDING);
        player.Tap(Set);
        // Shows that the button is missing while recording, so finding it later proves that the
        // open menu has changed.
        Assert.Null(player.Engine.Scenes.FindObject("ReleaseFilmButton"));

        studio.PlayUntil(() => studio.Film.HasFinishedProduction);
        // The menu is not reopened; it gets a second to notice that the film is finished.
        player.Wait(1);

        player.Click("ReleaseFilmButton");
        Assert.IsType<ReleasePopup>(player.OpenMenu);
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(720, 1280)]
    public void What_four_departments_still_owe_fits_the_card(int width, int height)
    {
        // Three departments are erected here, and the fourth amount expected below belongs to a
        // resource this test does not set up.
        studio.Erect("F01_R_SCRIPT", "F01_R_SCRIPT_BOOTH_01", "F01_R_SOUND", "F01_R_SOUND_BOOTH_01", "F01_R_FX", "F01_R_FX_BOOTH_01");
        var player = new Playtester(studio, width, height);
        studio.ShootFilm(until: eFilmState.RECORDING);
        // Five-digit goals make the amounts wide. They are set before the tap, so the menu opens
        // with them.
        foreach (var resource in studio.Film.Resources.FilmResources.Values)
            resource.Model.SetGoalAmount(99_999);
        player.Tap(Set);

        var amounts = player.Engine.Scenes.FindAll<ResourcePointWidget>().Select(widget => (UIObject)widget.Object).ToList();

        Assert.Equal(4, amounts.Count);
        Assert.All(amounts, amount =>
        {
            // The cell is widened by 1 on each side, so a part that sticks out by a rounding error
            // still passes.
            var cell = SKRect.Inflate(PlaceOf(amount), 1, 1);
            Assert.All(amount.Children.Cast<UIObject>(), part => Assert.True(cell.Contains(PlaceOf(part))));
            Assert.True(cell.Right < PlaceOf(player.Engine.FindOnScreen("CompleteFilmButton")).Left);
        });
        Assert.Empty(player.SaveWideAndTall("film-set-departments"));

        // Maps a part's own rectangle through its place on the canvas, which makes parts with
        // different parents comparable. The part must already be on a canvas.
        static SKRect PlaceOf(UIObject part) => Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds);
    }

    [Theory]
    [InlineData("F01_LOCAL_2")]
    [InlineData("F01_R_PHOTO")]
    public void Buildings_in_which_nothing_is_shot_promise_no_film(string building)
    {
        studio.Erect(building);
        var player = new Playtester(studio);
        player.Tap(Set);
        // The set serves as the counterexample: the button can be found under this name, so its
        // absence below says something about the building.
        Assert.NotNull(player.Engine.Scenes.FindObject("CreateFilmButton"));
        player.GoBack();

        player.Visit(studio.Zone(building));

        // Checked before the button, since without an open menu the button would be missing
        // anyway.
        Assert.IsType<ZoneMenu>(player.OpenMenu);
        Assert.Null(player.Engine.Scenes.FindObject("CreateFilmButton"));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void The_menu_can_be_read_at_every_step_of_a_film(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        var player = new Playtester(studio);
        player.Tap(Set);
        Look("free");
        var film = studio.PlanFilm();
        // A title of 46 characters with accents, used in both languages, tests the room for names.
        film.SetName("Un apocalipsis menor más allá de las estrellas");
        studio.ShootFilm(until: eFilmState.RECORDING, film);
        Look("shooting");
        film.FinishFilm();
        Look("ready");

        void Look(string step)
        {
            // A second passes so that the open menu can follow the film's new state before it is
            // pictured. Step and language in the name keep the pictures of the cases apart.
            player.Wait(1);
            Assert.Empty(player.SaveWideAndTall($"film-set-{step}-{language}"));
        }
    }
}
