/*
 * Plays films through a complete opened studio and checks the screens that show them: the card on
 * the main menu, the popup that finishes a film for a gem, and the cards of film sets. A test
 * brings a film to a given state through the studio, acts through the playtester's clicks and
 * waits, then reads labels, menus, gems or the server's received requests. xUnit builds a new
 * instance for each test case, so the studio is opened in the field initializer and closed in
 * Dispose. Time passes just when a test plays or waits, which is why a wait stands between an
 * action and the check of its result.
 */
using NSubstitute;
using Orvanta.Cameras;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Films;

public sealed class RecordingScreensTests : IDisposable
{
    /// <summary>
    /// The request's name as the fake server knows it, used both to lose its reply and to prove
    /// that it was not sent.
    /// </summary>
    const string Payment = "User/UsePremium";

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public RecordingScreensTests() => player = new Playtester(studio);

    /// <summary>
    /// Looked up through studio.Game at each use, so that after Reopen it belongs to the game that
    /// is now open.
    /// </summary>
    KinetraUISystem UI => studio.Game.Get<KinetraUISystem>();

    int Gems => studio.Game.Get<ICurrencyService>().GemsAmount;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_main_menu_follows_a_film_and_leads_to_it_when_it_is_ready()
    {
        Assert.Empty(StripTexts());
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        player.Wait(4);
        Assert.Equal(["S1", StudioFilms.Title, "Building the set…"], StripTexts());
        Assert.Empty(player.SaveWideAndTall("recording-set"));

        studio.PlayUntil(() => film.ProductionProgress >= .5f);
        player.Wait(1);
        Assert.Equal("14s", StripTexts().Last());
        Assert.Null(studio.Game.Engine.Scenes.FindObject("LocalButton"));
        Assert.Empty(player.SaveWideAndTall("recording"));

        studio.PlayUntil(() => film.HasFinishedProduction);
        // Moves the view away first, so that finding the set near the middle afterwards proves
        // that the click brought the camera there.
        studio.Game.Get<ICameraService>().CenterOn(new(70, 0, 40), duration: 0);
        player.Wait(1);
        player.Click("LocalButton");
        Assert.InRange(player.Sees("F01_LOCAL_1").X, .4f, .6f);
        Assert.InRange(player.Sees("F01_LOCAL_1").Y, .25f, .6f);
        Assert.Empty(player.SaveWideAndTall("recording-ready"));

        studio.Game.Get<ICameraService>().CenterOn(new(70, 0, 40), duration: 0);
        player.Wait(1);
        // Presses the card itself this time, not its LocalButton; both have to lead to the film
        // set.
        player.Press(studio.Game.Engine.PixelToPress((UIObject)studio.Game.Engine.Scenes.Find<RecordingLocalWidget>()!.Object));
        player.Wait(1);
        Assert.InRange(player.Sees("F01_LOCAL_1").X, .4f, .6f);

        // Searches the scene anew at each call, so one helper serves before the card exists, when
        // the result is empty, and after its texts have changed.
        IEnumerable<string> StripTexts() => studio.Game.Engine.Scenes.FindAll<RecordingLocalWidget>()
            .SelectMany(card => card.Object.GetAllInChildren<Label>()).Select(label => label.Text);
    }

    [Fact]
    public void The_longest_title_can_be_read_in_Spanish()
    {
        studio.Game.Engine.Texts.SetLanguage("ES");
        var film = studio.PlanFilm();
        film.SetName("Un apocalipsis menor más allá de las estrellas");
        // The film is passed in because ShootFilm would otherwise plan one of its own with the
        // usual short title.
        studio.ShootFilm(until: eFilmState.RECORDING, film);
        player.Wait(7);
        Assert.Empty(player.SaveWideAndTall("recording-es"));
        player.TapFilmSign();
        Assert.Empty(player.SaveWideAndTall("finish-film-es"));
        film.FinishFilm();
        player.Wait(2);
        Assert.Empty(player.SaveWideAndTall("recording-ready-es"));
    }

    /// <summary>
    /// The two cases pair a different state with a different mishap: the reply is lost while the
    /// set is being built, and arrives normally during recording. Both get the double click and
    /// must cost exactly one gem.
    /// </summary>
    [Theory]
    [InlineData(eFilmState.BUILDING_SET, true)]
    [InlineData(eFilmState.RECORDING, false)]
    public void Gems_finish_a_film_once_despite_a_double_click_or_a_lost_reply(eFilmState state, bool isReplyLost)
    {
        var film = OpenFinishPopup(state);
        if (isReplyLost)
            studio.Server.LoseReply(Payment);
        var gems = Gems;
        Assert.Empty(player.SaveWideAndTall("finish-film"));
        // The position is taken once, before the first press, because the popup may be gone by the
        // second; both presses then hit the same pixel.
        var button = studio.Game.Engine.PixelOf("FinishFilmButton");
        player.Press(button);
        player.Press(button);
        player.Wait(2);
        Assert.Equal((true, gems - 1, true), (film.HasFinishedProduction, Gems, UI.IsOnMainMenu));

        // Ends the program without a normal exit, so the finished film and the lower gem count
        // must come from what was already stored. The check reads studio.Film, since the local
        // film object belongs to the killed game.
        studio.Kill();
        studio.Reopen();
        Assert.Equal((true, gems - 1), (studio.Film.HasFinishedProduction, Gems));
    }

    [Fact]
    public void A_payment_that_fails_leaves_the_film_and_the_offer_as_they_were()
    {
        var film = OpenFinishPopup(eFilmState.BUILDING_SET);
        // Empties the account on the server once the offer is already open, by adding the negative
        // of the gems held, so the payment is refused after the click.
        studio.Server.ChangeAccount(account => account.Add("gems", -Gems));
        player.Click("FinishFilmButton", secondsAfter: 2);
        Assert.IsType<ErrorPopup>(UI.CurrentMenu);
        // The error lies on top of the offer, which must still be in the stack for the player to
        // return to.
        Assert.IsType<FinishFilmPopup>(UI.NextMenuInStack);
        Assert.False(film.HasFinishedProduction);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void When_the_crew_is_faster_the_offer_closes_and_nothing_is_paid(bool isClickedAtTheLastMoment)
    {
        var film = OpenFinishPopup(eFilmState.RECORDING);
        var gems = Gems;
        // With the click, the film is finished a tenth of a second later by hand, and PlayUntil
        // returns at once. Without it, the popup stays open until the crew gets there by itself.
        if (isClickedAtTheLastMoment)
        {
            player.Click("FinishFilmButton", secondsAfter: .1f);
            film.FinishFilm();
        }
        studio.PlayUntil(() => film.HasFinishedProduction);
        player.Wait(2);
        Assert.Equal((true, gems), (UI.IsOnMainMenu, Gems));
        Assert.DoesNotContain(Payment, studio.Server.Received);
    }

    [Fact]
    public void The_cards_of_film_sets_show_what_goes_on_there()
    {
        var listener = Substitute.For<IZoneLocalSubsectionListener>();
        var (busy, free, movie) = (new LocalFilmWidget(), new LocalFilmWidget(), new RecordingMovieWidget());
        studio.Erect("F01_LOCAL_2");
        var second = (LocalZoneController)studio.Zone("F01_LOCAL_2");
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        player.Wait(11);
        var sheet = new Popup(gap: 16) { busy.Build(), free.Build(), movie.Build() };
        UI.MainMenu.Object.Add(new UIObject("Cards", Anchors.Fill) { new Canvas(), sheet });
        // The cards are built and placed in the scene by hand, so they must also be initialized by
        // hand before they get their data.
        Array.ForEach<Core.IWidget>([busy, free, movie], card => card.Initialize());
        busy.SetData(studio.FilmSet, listener);
        free.SetData(second, listener);
        movie.SetData(film);
        movie.Refresh();
        player.Wait(.2f);
        Assert.Empty(player.SaveWideAndTall("film-set-cards"));
        Assert.Equal(["1", StudioFilms.Title, "1", "Clip", "4"], TextsOf(busy)[..5]);
        Assert.Equal([StudioFilms.Title, "Set 1", "Clip", "2"], TextsOf(movie)[..4]);

        var bought = 0;
        movie.onBuy += () => bought++;
        player.Click("BuyButton");
        player.Click("CompleteFilmButton");
        player.Click("CreateFilmButton");
        film.FinishFilm();
        busy.Refresh();
        // From here the second set is levelling up, so the next click on CreateFilmButton must
        // have no effect.
        second.Build.LevelUp();
        free.Refresh();
        player.Wait(.2f);
        player.Click("ReleaseFilmButton");
        player.Click("CreateFilmButton");
        Assert.Equal(1, bought);
        // InOrder also fails on surplus calls that match the list. CreateFilmButton was clicked
        // twice but stands here once, so the click after LevelUp must not have reached the
        // listener for the second set.
        Received.InOrder(() =>
        {
            listener.OnCompleteFilmButtonClicked(film);
            listener.OnCreateFilmButtonClicked(second);
            listener.OnReleaseFilmButtonClicked(film);
        });

        static string[] TextsOf(Component card) => [.. card.Object.GetAllInChildren<Label>().Select(label => label.Text)];
    }

    /// <summary>
    /// Asserts that the popup is open before returning, so that a sign that can't be tapped fails
    /// here and not at a later click.
    /// </summary>
    FilmController OpenFinishPopup(eFilmState state)
    {
        var film = studio.ShootFilm(until: state);
        player.TapFilmSign();
        Assert.IsType<FinishFilmPopup>(UI.CurrentMenu);
        return film;
    }
}
