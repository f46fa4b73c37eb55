/*
 * Plays the tutorials from a new beginner's studio and checks their order, rewards, pace and
 * endurance when the player strays. A Pupil follows the guidance, a Playtester clicks freely, and
 * the Schooling helpers release films, close menus or reopen the studio so that the next tutorials
 * come due. The state builds up within a test: following the pupil to the end before each release
 * keeps one lesson from running into the next. Tests which leave the guided path then check that
 * the lesson goes on, or that its rewards and buttons are still right.
 */
using Autofac;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The tutorials from an empty folder, doing only what the pointer says.</summary>
public sealed class TutorialsTests
{
    /// <summary>
    /// Runs the whole course once on a wide screen in English and once on a tall one in Spanish,
    /// looking for texts that don't fit.
    /// </summary>
    [Theory]
    [InlineData(1280, 800, "EN")]
    [InlineData(720, 1280, "ES")]
    public void A_new_player_is_led_through_all_of_them(int width, int height, string language)
    {
        using var studio = new OpenedStudio(isBeginner: true);
        studio.Game.Engine.Screen.Resize(width, height);
        // Remembers the dialog commands already inspected, so each is searched for cramped texts
        // once, however many clicks it takes.
        var (seen, cramped) = (new HashSet<DialogCommandBase?>(), new List<string>());
        var pupil = new Pupil(studio) { BeforeClick = Look };

        pupil.FollowWithoutMishap();
        Assert.Equal(Ids(1, 5), pupil.Begun);
        Assert.Equal((1, 55), (studio.Game.Get<StudioProgress>().ReleasedFilms, studio.Server.Gems));

        studio.ReleaseAnotherFilm();
        pupil.FollowWithoutMishap();
        Assert.True(studio.Game.Get<IThematicSystem>().Thematics[eThematicType.GHOST].IsUnlocked);
        Assert.True(studio.Zone("F01_R_SCRIPT_BOOTH_01").IsBuilt);

        studio.ReleaseAnotherFilm();
        pupil.FollowWithoutMishap();
        studio.CloseMenus();
        // At least one film must have left the waiting state, which shows that the seventh lesson
        // really started an analysis.
        Assert.Contains(studio.Game.Get<IFilmAnalysisSystem>().LastMovies,
            film => film.Model.currentState != eAnalysisState.READY_TO_ANALIZE);
        Assert.Equal(Ids(1, 7), pupil.Begun);

        // The marketing building, a film in recording and a new session together bring the
        // remaining tutorials that start by themselves.
        studio.ComeBackToAGrownStudio();
        pupil.FollowWithoutMishap();
        studio.CloseMenus();
        // The lower bound matters too: a longest speech of 0 would mean that nothing had been
        // measured.
        Assert.InRange(pupil.LongestSpeech, 1, 3);
        // These two are forced after the others, and each is followed to its end before the next
        // begins.
        studio.Force(eKinetraTutorial.Tutorial12);
        pupil.FollowWithoutMishap();
        studio.Force(eKinetraTutorial.Tutorial11);
        pupil.FollowWithoutMishap();

        // The list of begun tutorials covers the new session only, while the completed ones carry
        // over from the earlier session.
        Assert.Equal(Ids(8, 12), pupil.Begun.Order());
        Assert.Equal(Ids(1, 12), studio.CompletedTutorials.Order());
        Assert.Empty(cramped);

        void Look()
        {
            // The language is set before each inspection and the layouts are updated after it,
            // because the search measures the texts as they are laid out.
            studio.Game.Engine.Texts.SetLanguage(language);
            studio.Game.Engine.Interface.UpdateLayouts();
            if (seen.Add(studio.Game.Get<DialogFromFileSystem>().CurrentCommand))
                cramped.AddRange(studio.Game.Engine.FindCrampedTexts());
        }
    }

    [Fact]
    public void A_slow_reader_releases_the_first_film_within_five_minutes()
    {
        var analytics = new FakeAnalytics();
        using var studio = new OpenedStudio(
            isBeginner: true, overrides: builder => builder.RegisterInstance<IAnalyticsProvider>(analytics));
        // Notes time and released films before each click. The first entry with a film therefore
        // comes after the release, and its time is an upper limit for it.
        var clicks = new List<(double Time, int Films)>();
        var pupil = new Pupil(studio)
        {
            Pace = 5, BeforeClick = () => clicks.Add((studio.Game.Engine.Time.Now, studio.Game.Get<StudioProgress>().ReleasedFilms)),
        };

        pupil.FollowWithoutMishap(patience: 600);
        studio.ReleaseAnotherFilm();
        pupil.FollowWithoutMishap(patience: 600);

        Assert.InRange(clicks.First(click => click.Films > 0).Time, 0, 300);
        // Keeps the events of the first tutorial alone; the list pattern accepts further
        // categories after the two named ones. The order of reporting is kept, so the last event
        // has to be the finish.
        var reported = analytics.Events.OfType<DesignEvent>().Where(each => each.Categories is ["Tutorial", "Tutorial01", ..]).ToList();
        Assert.Equal(["Start", "Tutorial01_2", "Tutorial01_4", "Tutorial01_6"], reported.Take(4).Select(each => each.Name));
        Assert.Equal("Finish", reported[^1].Name);
    }

    [Fact]
    public void The_first_report_can_be_read_as_soon_as_it_is_ready()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var (player, pupil) = (new Playtester(studio), new Pupil(studio));
        pupil.Follow();
        studio.ReleaseAnotherFilm();
        pupil.Follow();
        studio.ReleaseAnotherFilm();
        // The condition also does the work: it presses what the lesson points at, but only while
        // no analysis is running, and stops once the result button shows.
        studio.PlayUntil(() =>
        {
            if (!studio.Game.Get<IFilmAnalysisSystem>().IsAnalyzing && pupil.FindNextPixel() is { } next)
                pupil.Press(next);
            return studio.Shows("ResultButton");
        });
        player.Press(player.Engine.Screen.Size / 2);
        player.Wait(1);

        player.Click("ResultButton");

        Assert.IsType<AnalysisReportPopup>(player.OpenMenu);
        Assert.Empty(player.SaveWideAndTall("lesson-report"));
        // Opening the report unprompted must not strand the lesson, which still has to lead on to
        // the contact list.
        pupil.FollowWithoutMishap();
        Assert.IsType<ContactListMenu>(player.OpenMenu);
    }

    /// <summary>
    /// Leaves the studio three times in the middle of the same lesson, where a gift tied to the
    /// start of the dialog would be paid three times.
    /// </summary>
    [Fact]
    public void The_gift_for_the_laboratory_is_given_once_however_often_the_player_leaves()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        new Pupil(studio).Follow();
        studio.ReleaseAnotherFilm();
        var player = new Playtester(studio);
        var money = player.Money;

        for (var session = 0; session < 3; session++)
        {
            // Presses on through the dialog until it asks for a click on something, which is where
            // each session is broken off.
            while (studio.Game.Get<DialogFromFileSystem>().CurrentCommand is not DialogCommandClick)
                new Pupil(studio).Press(studio.Game.Engine.Screen.Size / 2);
            studio.Reopen();
        }

        // One gift is 1700. Up to 3399 leaves room for other income, but a second gift would make
        // at least 3400.
        Assert.InRange(player.Money - money, 1700, 2 * 1700 - 1);
    }

    [Fact]
    public void A_tutorial_that_is_done_unseen_still_shows_the_buttons_that_waited_for_it()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        new Pupil(studio).Follow();
        // Does by hand what the lesson would have taught: the buildings stand and the ghost
        // research has begun before the tutorial can start.
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        studio.Game.Get<IInvestigationsService>().Find("I_UNLOCK_GHOST_LVL_1")!.StartLevelUp();

        studio.Reopen();
        new Pupil(studio).Follow();
        studio.CloseMenus();

        Assert.DoesNotContain("Tutorial06", new Pupil(studio).Begun);
        // The buttons must be there although Tutorial06 never began and so could not reveal them
        // itself.
        Assert.All(["BalanceButton", "ResearchButton", "ProductionButton"],
            name => Assert.NotNull(studio.Game.Engine.Scenes.FindObject(name)));
    }

    [Fact]
    public void Boxes_for_a_role_come_after_the_seventh_lesson_and_never_during_one()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        new Pupil(studio).Follow();
        Assert.False(OffersBoxes());

        studio.Game.Get<ITutorialProgressService>().Complete(nameof(eKinetraTutorial.Tutorial07));
        Assert.True(OffersBoxes());

        // Tutorial07 stays complete, so the running tutorial alone accounts for the missing offer.
        studio.Force(eKinetraTutorial.Tutorial11);
        Assert.False(OffersBoxes());

        // Opens the staff menu for a director and closes it again, so it can be asked repeatedly.
        // The avatar is checked first, because a menu that failed to open would also show no
        // boxes.
        bool OffersBoxes()
        {
            studio.Game.Get<CreateAFilmStaffPopupController>().Show(studio.PlanFilm(), eKinetraPeopleType.DIRECTOR, 0);
            studio.Game.Play(1);
            Assert.True(studio.Shows("AVATAR_0"));
            var offers = studio.Shows("BoxesTab");
            studio.Game.Get<CreateAFilmStaffPopupController>().HideMenu();
            studio.Game.Play(1);
            return offers;
        }
    }

    /// <summary>
    /// Both ends are included: 8 and 12 give five names, Tutorial08 to Tutorial12. The two digits
    /// make sorting by name the same as sorting by number.
    /// </summary>
    static IEnumerable<string> Ids(int first, int last) =>
        Enumerable.Range(first, last - first + 1).Select(number => $"Tutorial{number:00}");
}
