/*
 * Takes finished films through their premiere: the sign over the set, the popup, the critics, the
 * takings and the payment. The constructor puts substitutes for sounds and dialogs into the game's
 * container, so tests can count what was played and which animations ended. Most tests skip the
 * sign and open the menu through OpenPremiere with earnings they may have altered. NextButton has
 * two meanings on which the click sequences depend: while a step is animating it ends the
 * animation, afterwards it moves on.
 */
using System.Numerics;
using Autofac;
using NSubstitute;
using Orvanta.Core.Audio;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using static Orvanta.Game.Tests.Films.StudioPremieres;

namespace Orvanta.Game.Tests.Films;

/// <summary>The way from the sign over a finished film to its takings, by clicks.</summary>
public sealed class PremiereTests : IDisposable
{
    const string AnimationFinished = "MENU_ANIMATION_FINISHED";

    /// <summary>
    /// One object that is both an ISoundService and a SavedFader. NSubstitute really runs the
    /// constructor of a substituted class, so the three arguments are for SavedFader.
    /// </summary>
    readonly ISoundService sounds =
        Substitute.For<ISoundService, SavedFader>(AudioMixer.EffectsVolume, new AudioMixer().Effects, new MemoryPreferences());

    readonly IDialogEventService dialogs = Substitute.For<IDialogEventService>();
    readonly OpenedStudio studio;
    readonly Playtester player;

    public PremiereTests()
    {
        // The studio starts the game with these registrations, so the substitutes must exist by
        // now; field initializers run before this body.
        studio = new OpenedStudio(overrides: builder =>
        {
            builder.RegisterInstance(sounds);
            builder.RegisterInstance(dialogs);
        });
        player = new Playtester(studio);
    }

    GameEngine Engine => studio.Game.Engine;

    /// <summary>
    /// Joins the digits of the wheels into one string. Takings are compared with it in the D9
    /// format, so 14,612,000 reads 014612000.
    /// </summary>
    string Wheels => string.Concat(Engine.Scenes.FindAll<SlotWidget>().Select(wheel => wheel.Object.GetInChildren<Label>()!.Text));

    /// <summary>
    /// One list of label texts per card, where index 1 is the mark and index 2 the quote. Each read
    /// builds new lists, so a stored result keeps the old texts after the cards change.
    /// </summary>
    List<List<string>> Reviews =>
        [.. Engine.Scenes.FindAll<ReviewWidget>().Select(card => card.Object.GetAllInChildren<Label>().ConvertAll(label => label.Text))];

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void A_finished_film_is_shown_to_the_critics_and_pays_what_the_wheels_say(string language)
    {
        Engine.Texts.SetLanguage(language);
        var film = studio.PlanFilm();
        // The stats must be set before the film is finished and its earnings are worked out.
        film.Director!.Stats.SetStats([Skill(600), Fame(80)]);
        studio.AddActor(film, Skill(400), Fame(90));
        studio.AddActor(film, Skill(300));
        var earnings = studio.EarningsOf(studio.FinishFilm(film));
        player.Wait(1);

        // Taps 3 units above the sign's position. Assert.Single also makes sure that there is just
        // one sign.
        player.Tap(Assert.Single(Engine.Scenes.FindAll<LocalReadyWidget>()).Position + Vector3.UnitY * 3);
        Assert.Empty(player.SaveWideAndTall($"premiere-1-popup-{language}"));
        // Nine seconds let the critics' animation run out unaided, so the next click moves on at
        // once.
        player.Click("ReleaseButton", secondsAfter: 9);
        Assert.Empty(player.SaveWideAndTall($"premiere-2-critics-{language}"));
        Assert.Equal(earnings.criticsNotation, Assert.Single(Engine.Scenes.FindAll<RatingStarsWidget>()).Score);
        player.Click("NextButton", secondsAfter: 9);
        Assert.Empty(player.SaveWideAndTall($"premiere-3-revenue-{language}"));
        Assert.Equal($"{earnings.instantEarnings:D9}", Wheels);
        // One event for the critics' step and one for the wheels.
        dialogs.Received(2).SendEvent(AnimationFinished);

        var before = player.Money;
        player.Click("NextButton", secondsAfter: 3);

        Assert.Empty(studio.Films.FilmsInProduction);
        Assert.Empty(Engine.Scenes.FindAll<LocalReadyWidget>());
        Assert.True(studio.Game.Get<KinetraUISystem>().IsOnMainMenu);
        // Up to 200 more may come in during the wait. Takings above 200 would break the bound if
        // they were paid twice.
        Assert.InRange(player.Money - before, earnings.instantEarnings, earnings.instantEarnings + 200);
        // Compared with the whole balance, so this holds only while the player has no idea points
        // beforehand.
        Assert.Equal(earnings.ideaPointsEarnings, studio.Game.Get<ICurrencyService>().IdeaPointsAmount);
    }

    [Fact]
    public void The_first_press_only_skips_the_back_key_does_nothing_and_a_double_click_pays_once()
    {
        // The factor appears as x2 in the top menu, but the wheels and the payment below still
        // follow instantEarnings alone.
        var earnings = OpenPremiere(studio.EarningsOf(studio.FinishFilm()) with { incomeFactor = 2 });
        player.GoBack();

        player.Click("NextButton", secondsAfter: .3f);
        // After .3 seconds the animation cannot have ended by itself, as it takes much longer; the
        // press has ended it.
        dialogs.Received(1).SendEvent(AnimationFinished);
        Assert.Equal(4, Reviews.Count);
        player.Click("NextButton", secondsAfter: .5f);
        player.Click("NextButton", secondsAfter: .3f);
        Assert.Equal($"{earnings.instantEarnings:D9}", Wheels);
        Assert.Contains("x2", studio.TopMenuText);
        Assert.Empty(player.SaveWideAndTall("premiere-doubled"));
        // Seeing the final takings does not release the film yet; that takes one more press.
        Assert.Single(studio.Films.FilmsInProduction);

        var before = player.Money;
        ClickNextTwiceInOneFrame();

        player.Wait(3);
        Assert.InRange(player.Money - before, earnings.instantEarnings, earnings.instantEarnings + 200);
        Assert.True(studio.Game.Get<KinetraUISystem>().IsOnMainMenu);
    }

    [Fact]
    public void A_film_was_shot_in_the_time_that_was_planned()
    {
        // A small fraction in the production time would expose a difference in rounding between
        // plan and premiere. It has to be added before the film is planned.
        studio.Game.Get<KinetraGameStaticModel>().filmResources["PHOTO"].baseProductionTime += .02f;
        var film = studio.PlanFilm();
        // Read before the shooting, because the remaining time runs down with it.
        var planned = $"{film.RemainingRecordingTime}s";

        OpenPremiere(studio.EarningsOf(studio.FinishFilm(film)));
        player.Click("NextButton", secondsAfter: .3f);
        player.Click("NextButton", secondsAfter: .5f);

        Assert.Contains(planned, studio.ShownTexts);
    }

    [Fact]
    public void The_wheels_show_what_managers_add_to_the_takings()
    {
        var film = studio.FinishFilm();
        // Worked out before the managers are hired, as the baseline; the same film is valued again
        // afterwards, so only the managers differ.
        var alone = studio.EarningsOf(film);
        foreach (var manager in (string[])["MANAGER_IC_1", "MANAGER_LTC_1", "MANAGER_IC_2", "MANAGER_LTC_2"])
            studio.Game.Get<IManagerService>().HireManager(manager);

        var earnings = OpenPremiere(studio.EarningsOf(film));
        player.Click("NextButton", secondsAfter: .3f);
        player.Click("NextButton", secondsAfter: .5f);
        player.Click("NextButton", secondsAfter: .3f);

        // The four managers together raise both kinds of earnings by 30%, give or take 1 for
        // rounding: 1,000 would become 1,299 to 1,301.
        Assert.InRange(earnings.instantEarnings, 1.3 * alone.instantEarnings - 1, 1.3 * alone.instantEarnings + 1);
        Assert.InRange(earnings.longTermEarnings, 1.3 * alone.longTermEarnings - 1, 1.3 * alone.longTermEarnings + 1);
        Assert.Equal($"{earnings.instantEarnings:D9}", Wheels);
    }

    [Fact]
    public void A_double_click_that_leaves_the_critics_does_not_release_the_film_before_its_takings_are_seen()
    {
        var earnings = OpenPremiere(studio.EarningsOf(studio.FinishFilm()));
        // The critics' animation ends during this wait, so the first click below leaves their step
        // and the second meets the wheels, where it may only end the animation.
        player.Wait(8);

        ClickNextTwiceInOneFrame();
        player.Wait(1);

        Assert.Single(studio.Films.FilmsInProduction);
        Assert.Equal($"{earnings.instantEarnings:D9}", Wheels);
        dialogs.Received(2).SendEvent(AnimationFinished);
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void The_largest_cast_is_credited_in_full(string language)
    {
        Engine.Texts.SetLanguage(language);
        var film = studio.PlanFilm();
        // Fills up whatever cast the planned film already has, up to the limit of the staff menu.
        while (film.Actors.Count() < CreateAFilmStaffSubmenu.MostRoles)
            studio.AddActor(film, Skill(300));

        OpenPremiere(studio.EarningsOf(studio.FinishFilm(film)));
        player.Click("NextButton", secondsAfter: 1);

        // Each member of the crew takes exactly one label, so a name left out would show in the
        // count.
        Assert.Equal(film.Crew.Count(), Engine.Scenes.FindObject("Crew")!.GetAllInChildren<Label>().Count);
        Assert.Empty(player.SaveWideAndTall($"premiere-largest-cast-{language}"));
    }

    [Fact]
    public void Critics_stay_near_the_notation_and_never_repeat_each_other()
    {
        // Cards at even places, counted from 0, take marks from Kind, the others from Stern. A
        // notation of 6 allows 6 to 8 and 4 to 6; at 0 no mark falls below 1, and at 10 all four
        // cards give 10.
        var earnings = studio.EarningsOf(studio.FinishFilm());
        (int Notation, string Sound, int[] Kind, int[] Stern, bool HasConfetti)[] evenings =
        [
            (0, "ui_badCritics", [1, 2], [1], false),
            (6, "ui_goodCritics", [6, 7, 8], [4, 5, 6], true),
            (10, "ui_PerfectCritics", [10], [10], true),
        ];
        foreach (var (notation, sound, kind, stern, hasConfetti) in evenings)
        {
            OpenPremiere(earnings with { criticsNotation = notation });
            player.Click("NextButton", secondsAfter: .3f);

            // The count runs over the whole test, which works because every evening has a sound of
            // its own.
            sounds.Received(1).PlaySound(sound);
            Assert.Equal(hasConfetti, Engine.Scenes.FindObject("Confetti") is not null);
            Assert.All(Reviews, (card, place) => Assert.Contains(int.Parse(card[1]), place % 2 == 0 ? kind : stern));
            // Names and quotes go into one pool, so no text may occur twice among the cards of an
            // evening.
            Assert.Distinct(Reviews.SelectMany(card => (string[])[card[0], card[2]]));
            studio.Game.Get<ReleaseFilmMenuController>().HideMenu();
            player.Wait(.5f);
        }
    }

    [Fact]
    public void Confetti_falls_until_it_is_gone()
    {
        OpenPremiere(studio.EarningsOf(studio.FinishFilm()) with { criticsNotation = 10 });
        player.Click("NextButton", secondsAfter: 2);
        // The canvas is kept, so its alpha can still be read when the confetti has faded.
        var confetti = Engine.FindOnScreen("Confetti").Get<Canvas>()!;
        Assert.Equal(1, confetti.Alpha);

        player.Wait(4);
        Assert.Equal(0, confetti.Alpha);
    }

    [Fact]
    public void A_film_is_heard_to_be_ready()
    {
        studio.FinishFilm();

        // Heard on finishing alone, since no premiere is opened here.
        sounds.Received(1).PlaySound(Sounds.ProductUnlocked);
    }

    [Fact]
    public void A_critic_is_not_quoted_again_for_four_films()
    {
        var earnings = studio.EarningsOf(studio.FinishFilm()) with { criticsNotation = 10 };
        List<string> quotes = [];
        for (var film = 0; film < 4; film++)
        {
            OpenPremiere(earnings);
            player.Click("NextButton", secondsAfter: .3f);
            quotes.AddRange(Reviews.Select(card => card[2]));
            studio.Game.Get<ReleaseFilmMenuController>().HideMenu();
            player.Wait(.5f);
            // The films are only shown and hidden, never released, so the count of films has to be
            // raised by hand to make each showing a new film.
            studio.Game.Get<IStatisticsSystem>().AddInt(KinetraStatisticsService.TotalFilmsCountId, 1);
        }

        // Four cards in each of four showings make 16 quotes, none of them repeated.
        Assert.Equal(16, quotes.Distinct().Count());
    }

    [Fact]
    public void Going_back_to_the_critics_plays_their_step_anew()
    {
        OpenPremiere(studio.EarningsOf(studio.FinishFilm()));
        player.Click("NextButton", secondsAfter: .3f);
        var first = Reviews;
        player.Click("NextButton", secondsAfter: .5f);

        player.Click("PreviousButton", secondsAfter: .3f);

        Assert.NotEqual(first, Reviews);
        // The stars start again from 0 although their animation had been skipped to its end
        // before.
        Assert.Equal(0, Assert.Single(Engine.Scenes.FindAll<RatingStarsWidget>()).Score);
        player.Wait(8);
        // The first event came from the skip, the second from the replay. The takings were left
        // after half a second, and neither their event nor their sound may follow later.
        dialogs.Received(2).SendEvent(AnimationFinished);
        sounds.DidNotReceive().PlaySound("ui_progress_bar_money");
    }

    [Theory]
    [InlineData("EN", 1280, 800)]
    [InlineData("ES", 1280, 800)]
    [InlineData("EN", 720, 1280)]
    [InlineData("ES", 720, 1080)]
    public void Every_review_and_the_figures_of_the_greatest_film_fit_their_places(string language, int width, int height)
    {
        Engine.Texts.SetLanguage(language);
        Engine.Screen.Resize(width, height);
        // The figures fit together: 10,120 + 15,180 + 25,300 = 50,600 quality, and (240,000 +
        // 41,000) tickets × 52 = 14,612,000.
        OpenPremiere(studio.EarningsOf(studio.FinishFilm()) with
        {
            criticsNotation = 10,
            qualityObjective = 50_600,
            studioQuality = 10_120,
            maxStudioQuality = 10_120,
            movieWorkersQuality = 15_180,
            maxMovieWorkersQuality = 15_180,
            focusQuality = 25_300,
            maxFocusQuality = 25_300,
            marketSizeObjective = 300_000,
            ticketsFromStudioQuality = 240_000,
            maxTicketsFromStudioQuality = 240_000,
            ticketsFromHype = 41_000,
            maxTicketsFromHype = 60_000,
            ticketPrice = 52,
            instantEarnings = 14_612_000,
        });
        player.Click("NextButton", secondsAfter: 2);
        player.SavePicture($"premiere-greatest-{language}-{width}");
        // One card is refilled for all 60 reviews, six quotes for each mark from 1 to 10. Review
        // 59 has mark 10, quote 5 and name 59 % 11 = 4.
        var card = Engine.Scenes.FindAll<ReviewWidget>()[0];
        for (var review = 0; review < 60; review++)
        {
            var quote = Engine.Texts.Get($"F_CRITICS_DESC_{review / 6 + 1}_{review % 6}", "CRITICS");
            card.SetData(review / 6 + 1, quote, Engine.Texts.Get($"F_CRITICS_NAME_{review % 11}", "CRITICS"), critic: "");
            // No frame passes inside the loop, so the layout has to be updated by hand before
            // texts are measured.
            Engine.Interface.UpdateLayouts();
            Assert.Empty(Engine.FindCrampedTexts());
        }

        // The critics' animation was skipped above, so this click moves on to the takings and the
        // next one ends the wheels' animation.
        player.Click("NextButton");
        player.Click("NextButton");
        Assert.Empty(Engine.FindCrampedTexts());
        Assert.Equal("014612000", Wheels);
    }

    /// <summary>
    /// Sends raw pointer events with no frame in between, which tests whether a second click can
    /// act before the menu has been updated. The pixel is looked up once, so the button must be on
    /// screen at the start.
    /// </summary>
    void ClickNextTwiceInOneFrame()
    {
        var button = Engine.PixelOf("NextButton");
        for (var clicks = 0; clicks < 2; clicks++)
        {
            Engine.Input.PointerDown(button);
            Engine.Input.PointerUp(button);
        }
    }

    /// <summary>
    /// Shows the menu directly, without sign or popup, and gives it a second to appear. The
    /// argument is returned so that a caller can alter earnings in the call and still compare with
    /// them.
    /// </summary>
    FilmEarningsData OpenPremiere(FilmEarningsData earnings)
    {
        studio.Game.Get<ReleaseFilmMenuController>().Show(earnings);
        player.Wait(1);
        return earnings;
    }
}
