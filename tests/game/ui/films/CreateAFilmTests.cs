/*
 * Plays the composing of a film through simulated clicks, keys and waits in an opened studio. The
 * constructor builds a fresh studio for each test and registers substitutes for sounds and dialog
 * events while it opens. Most tests press CreateButton, fill step 1 with ChooseAnIdea or single
 * cards, spend focus points in step 2 and cast in step 3. ComposeUpToTheStart walks that whole
 * path and stops before the click that pays. Results are then read from Film, from the labels on
 * screen, from Warned and from the purse.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core.Audio;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

/// <summary>A film is composed click by click. No pay day comes between, unless a test pays.</summary>
public sealed class CreateAFilmTests : IDisposable
{
    readonly IDialogEventService dialogEvents = Substitute.For<IDialogEventService>();
    /// <summary>
    /// The substitute implements ISoundService and derives from SavedFader at once. The three
    /// arguments go to the constructor of SavedFader, so they must fit its signature.
    /// </summary>
    readonly ISoundService sounds =
        Substitute.For<ISoundService, SavedFader>(AudioMixer.EffectsVolume, new AudioMixer().Effects, new MemoryPreferences());
    readonly OpenedStudio studio;
    readonly Playtester player;

    public CreateAFilmTests()
    {
        studio = new OpenedStudio(overrides: builder =>
        {
            builder.RegisterInstance(dialogEvents);
            builder.RegisterInstance(sounds);
            // The longest possible tick keeps wages out of the waits that tests make, so sums such
            // as 2000 - cost stay exact.
            builder.RegisterInstance(new WagesSettings { wagesTickTime = int.MaxValue });
        });
        player = new Playtester(studio);
    }

    GameEngine Engine => studio.Game.Engine;

    ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

    IThematicSystem Themes => studio.Game.Get<IThematicSystem>();

    /// <summary>
    /// Asks the menu anew on each call, so after a film is closed and another begun it gives the
    /// new one. It needs an open film: before CreateButton is clicked nothing vouches for the value
    /// behind the exclamation mark.
    /// </summary>
    FilmController Film => studio.Game.Get<CreateAFilmMenu>().Film!;

    /// <summary>
    /// A warning is reported by the name of the parent of the object that carries it, which is the
    /// control the player sees marked. Tests compare whole lists, so the order found counts too.
    /// </summary>
    IEnumerable<string> Warned => Engine.Scenes.FindAll<Warning>().Select(mark => mark.Object.Parent!.Name);

    /// <summary>
    /// Steps counts from zero, and one is added so that tests speak of steps 1 to 3.
    /// </summary>
    int Step => Engine.FindOnScreen("CreateAFilmMenu").GetInChildren<Steps>()!.Current + 1;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_film_is_paid_for_once_however_often_the_player_clicks_and_is_there_after_a_crash()
    {
        ComposeUpToTheStart();
        // All three are read before the first click, because the menu closes once the film is paid
        // for. The fixed pixel lets the second click land on the same spot, whatever is there by
        // then.
        var (cost, title, start) = ((double)Film.GetTotalProductionCost(), Film.Name, Engine.PixelOf("NextButton"));

        // Raw pointer events are used with no wait in between, so both clicks are in before the
        // game has had time to move on.
        for (var click = 0; click < 2; click++)
        {
            Engine.Input.PointerDown(start);
            Engine.Input.PointerUp(start);
        }
        player.Wait(1);

        Assert.True(studio.Game.Get<KinetraUISystem>().IsOnMainMenu);
        // A second payment would leave 2000 minus twice the cost.
        Assert.Equal((eFilmState.BUILDING_SET, 2000 - cost), (studio.Film.model.state, player.Money));
        Assert.All(studio.Film.Crew, worker => Assert.False(worker.MovieWorkerModel.IsPreselected));
        studio.Kill();
        studio.Reopen();
        // The 3 points are those that SpreadButton gave out in step 2. Title, points and money
        // must come back from what was stored before the kill.
        Assert.Equal((title, 3, 2000 - cost), (studio.Film.Name, studio.Film.Resources.GetTotalPointsAssigned(), player.Money));
    }

    [Fact]
    public void A_double_click_that_turns_to_the_cast_does_not_pay_for_the_film()
    {
        ComposeUpToTheStart();
        player.Click("PreviousButton");

        // The first click goes from step 2 to the cast, and the second follows after only a tenth
        // of a second. As the cast is already complete, that second click would start and pay for
        // the film if it counted.
        player.Click("NextButton", secondsAfter: .1f);
        player.Click("NextButton");
        Assert.Equal((3, 0), (Step, studio.Films.FilmsInProduction.Count));

        // The same button pays once the usual pause after a click has passed, so the guard against
        // the double click is only brief.
        player.Click("NextButton");
        Assert.Single(studio.Films.FilmsInProduction);
    }

    [Fact]
    public void Focus_that_is_researched_meanwhile_can_be_spent()
    {
        player.Click("CreateButton");
        player.ChooseAnIdea();
        var points = Film.MaxFocusPointsAllowed;

        // The research ends after the film was begun. A limit fixed when the film was created
        // would still equal the old number and fail the comparison below.
        studio.Discover("I_FOCUS_POINTS_LVL_1");
        player.Click("NextButton");

        Assert.True(Film.MaxFocusPointsAllowed > points);
    }

    [Fact]
    public void A_film_that_is_closed_costs_nothing_and_frees_its_cast()
    {
        ComposeUpToTheStart();
        // Kept by hand, since Film gives another controller as soon as CreateButton is clicked
        // again.
        var dropped = Film;

        player.GoBack();
        player.Click("CreateButton");

        // The new film starts empty at step 1 with the next ID, and the purse still holds the 2000
        // it began with.
        Assert.Equal((1, "", dropped.ID + 1, 2000), (Step, Film.Name, Film.ID, player.Money));
        Assert.All(dropped.Crew, worker => Assert.False(worker.MovieWorkerModel.IsPreselected));
        Assert.Empty(studio.Films.FilmsInProduction);
    }

    [Fact]
    public void What_is_missing_lights_up_and_holds_the_player_back()
    {
        player.Click("CreateButton");
        player.Choose("Genre", "DRAMA");
        // With only the genre chosen, length and theme are the two that still show question marks.
        Assert.Equal(2, TextsOf("CreateAFilmPresetsSubmenu").Count(text => text == "?????"));

        player.Click("NextButton");
        Assert.Equal(["NameField", "LengthButton", "ThemeButton"], Warned);
        // Warnings go out by themselves within two seconds. Waiting for that keeps old marks out
        // of the next comparison.
        player.Wait(2);
        Assert.Empty(Warned);

        player.ChooseAnIdea();
        player.Click("NextButton");
        // The first click leads to step 2. This second one is refused because no focus point has
        // been spent.
        player.Click("NextButton");
        Assert.Equal(2, Step);
        Assert.Equal(["Hint"], Warned);
        player.Wait(2);

        // Leaves exactly 300. Once the points are spread this idea costs 200 + 6 * 30 = 380, so
        // the budget is 80 too high and the figure is marked instead of the hint.
        Purse.SpendMoney(player.Money - 300, "", eCurrencyConcept.HACK);
        player.Click("SpreadButton");
        player.Click("NextButton");
        Assert.Equal(2, Step);
        Assert.Equal(["Figure"], Warned);
        Assert.Empty(player.SaveWideAndTall("create-film-over-budget"));
    }

    [Fact]
    public void A_gray_button_says_what_it_waits_for_and_no_figure_stands_before_it_is_known()
    {
        player.Click("CreateButton");
        Assert.Equal(["Choose a length, a genre and a theme"], TextsOf("FootLine"));
        // Two figures can't be worked out from an empty form and show a dash. Both have a number
        // by the time a focus point is spent, as checked further down.
        Assert.Equal(2, TextsOf("CreateAFilmMenu").Count(text => text == "–"));
        player.Choose("Length", "CLIP");
        player.Choose("Genre", "ACTION");
        player.Choose("Theme", "WESTERN");
        // The foot line names one need at a time: first the cards, then the title, then focus,
        // then the cast. It is empty when the step is complete.
        Assert.Equal(["Write a title, or throw the die"], TextsOf("FootLine"));
        player.Click("RandomizerButton");
        Assert.Empty(TextsOf("FootLine"));

        player.Click("NextButton");
        Assert.Equal(["Spend at least one focus point"], TextsOf("FootLine"));
        player.SpendFocusPoints("PHOTO");
        Assert.Equal(["Choose a director and a lead"], TextsOf("FootLine"));
        Assert.DoesNotContain("–", TextsOf("CreateAFilmMenu"));
        player.Cast();
        Assert.Empty(TextsOf("FootLine"));
    }

    [Fact]
    public void A_budget_that_the_studios_savings_cover_says_so_and_reads_zero()
    {
        studio.Grow();
        player.Wait(1);
        player.ReturnToCity();
        player.Click("CreateButton");
        player.ChooseAnIdea();

        Assert.Equal(0, Film.GetTotalProductionCost());
        // SkipWhile stops at the caption, so element 1 is the label right after it. The check
        // therefore relies on the figure following its caption in the tree, and it throws if the
        // caption is absent.
        Assert.Equal("0", TextsOf("CreateAFilmMenu").SkipWhile(text => text != "After savings").ElementAt(1));
    }

    [Fact]
    public void A_title_that_is_half_written_outlasts_a_pay_day()
    {
        player.Click("CreateButton");
        // The money arrives while the field is still being edited. The blank at the end must
        // survive as well, or the second half would give "HighMoon".
        Write("High ", andThen: () => Purse.AddMoney(100, "", eCurrencyConcept.WAGES));
        Write("Moon", andThen: () => Engine.Input.KeyDown(Key.Enter));
        Assert.Equal("High Moon", Film.Name);

        // Assert.All serves as a loop here: "High Moon" has nine characters, so Backspace is
        // pressed nine times. The click on NextButton afterwards ends the editing and hands over
        // the empty title.
        Write("", andThen: () => Assert.All("High Moon", _ => Engine.Input.KeyDown(Key.Backspace)));
        player.Click("NextButton");
        Assert.Equal("", Film.Name);
        // One event in all: for the finished title, and none for emptying it.
        dialogEvents.Received(1).SendEvent("NAME_SET");
    }

    [Fact]
    public void Blanks_are_no_title()
    {
        player.Click("CreateButton");
        Write("   ", andThen: () => Engine.Input.KeyDown(Key.Enter));

        Assert.Equal("", Film.Name);
        dialogEvents.DidNotReceive().SendEvent("NAME_SET");
    }

    [Fact]
    public void The_back_key_ends_the_title_and_not_the_film()
    {
        player.Click("CreateButton");
        // Going back while the field is being edited keeps what was typed and leaves the menu
        // open. Only the next press, with no field in use, closes the menu.
        Write("High Moon", andThen: player.GoBack);

        Assert.Equal("High Moon", Film.Name);
        Assert.IsType<CreateAFilmMenu>(player.OpenMenu);
        player.GoBack();
        Assert.Null(player.OpenMenu);
    }

    [Theory]
    [InlineData("Length", "SHORT")]
    [InlineData("Genre", "HORROR")]
    [InlineData("Theme", "GHOST")]
    public void A_locked_card_can_not_be_chosen(string kind, string card)
    {
        player.Click("CreateButton");
        player.Choose(kind, card);

        Assert.IsType<PresetSelectionPopup>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        // The default of the tuple is the zero value of each enum, which is what a film holds
        // before a card is chosen.
        Assert.Equal(default, (Film.LengthType, Film.Genre, Film.MainThematic));
    }

    [Fact]
    public void Cards_open_while_the_player_looks_at_them()
    {
        player.Click("CreateButton");
        player.Click("LengthButton");
        // Adds just what is missing to 8000. The popup is already open, so its card has to follow
        // the purse without being built again by a new click.
        Purse.AddMoney(8000 - player.Money, "", eCurrencyConcept.WAGES);
        player.Wait(.1f);
        Assert.DoesNotContain("Can't afford", TextsOf("SelectableButton_SHORT"));
        player.Pick("SHORT");

        player.Click("ThemeButton");
        Themes.UnlockThematic(eThematicType.GHOST);
        // There is no wait after the unlocking, so the card must show its quality at once.
        Assert.Contains("Quality +110", TextsOf("SelectableButton_GHOST"));
        player.Pick("GHOST");
        Assert.Equal((eFilmLengthType.SHORT, eThematicType.GHOST), (Film.LengthType, Film.MainThematic));
    }

    [Fact]
    public void A_card_stays_pressed_and_chosen_while_research_opens_another()
    {
        player.Click("CreateButton");
        player.Click("ThemeButton");
        var western = Engine.PixelOf("SelectableButton_WESTERN");

        // The pointer goes down on one card and comes up only after another has been unlocked. If
        // the unlocking replaced the pressed card, the release would find no press to complete and
        // WESTERN would not be chosen.
        Engine.Input.PointerDown(western);
        player.Wait(.1f);
        Themes.UnlockThematic(eThematicType.GHOST);
        Engine.Input.PointerUp(western);
        player.Wait(.1f);
        Assert.Equal(eThematicType.WESTERN, Film.MainThematic);

        // A level gained by a neighbour also refreshes the cards, and the chosen one must not lose
        // its state over it.
        Themes.Thematics[eThematicType.GHOST].LevelUp();
        Assert.Equal(TileState.Chosen, Engine.FindOnScreen("SelectableButton_WESTERN").Get<TileFace>()!.State);
    }

    [Theory]
    [InlineData("Length", "SHORT", "Short")]
    [InlineData("Genre", "COMEDY", "Comedy")]
    [InlineData("Theme", "GHOST", "Ghosts")]
    public void A_card_that_is_only_tried_leaves_no_trace(string kind, string card, string name)
    {
        Themes.UnlockThematic(eThematicType.GHOST);
        // Together with the unlocked theme this makes all three cards of the theory available, so
        // none is turned down for being locked.
        Purse.AddMoney(10_000, "", eCurrencyConcept.HACK);
        player.Click("CreateButton");
        player.ChooseAnIdea();

        player.Click(kind + "Button");
        // The card is only clicked, not confirmed as Pick and Choose do. Money then arrives while
        // it is on trial, and going back must restore the card that ChooseAnIdea had set.
        player.Click("SelectableButton_" + card);
        Purse.AddMoney(100, "", eCurrencyConcept.WAGES);
        player.GoBack();

        Assert.Equal((eFilmLengthType.CLIP, eGenreStat.ACTION, eThematicType.WESTERN), (Film.LengthType, Film.Genre, Film.MainThematic));
        Assert.DoesNotContain(name, TextsOf("CreateAFilmMenu"));
    }

    [Fact]
    public void A_theme_with_fewer_roles_frees_the_actors_who_lose_theirs_and_the_old_theme_is_heard()
    {
        Themes.UnlockThematic(eThematicType.GHOST);
        // At level 2 the western has two roles, while the ghost theme at its first level has one.
        Themes.Thematics[eThematicType.WESTERN].LevelUp();
        player.Click("CreateButton");
        player.ChooseAnIdea();
        sounds.DidNotReceive().PlaySound(Arg.Is<string>(name => name.EndsWith("Thematic")));
        var actor = studio.Game.Get<IContactListService>().GetAllWorkersOfType(eKinetraPeopleType.ACTOR).First();
        // Index 1 is the second role, the one that the change of theme takes away. Slot and mark
        // are both set by hand, which spares the test the walk to the casting step.
        Film.model.actors[1] = actor;
        actor.MovieWorkerModel.SetPreselected(true);

        player.Choose("Theme", "GHOST");

        Assert.False(actor.MovieWorkerModel.IsPreselected);
        // The sound belongs to the theme that is left, not to the one chosen. The first choice,
        // made by ChooseAnIdea, had no theme before it and was silent.
        sounds.Received(1).PlaySound("ui_westernThematic");
    }

    [Fact]
    public void Focus_is_shared_out_point_by_point_or_evenly_and_the_tutorial_hears_of_the_third()
    {
        // A room with a booth gives a second department that can take points, next to PHOTO.
        studio.Erect("F01_R_SCRIPT", "F01_R_SCRIPT_BOOTH_01");
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("NextButton");

        // Results read (photo, script). Three points shared evenly by two departments give one
        // each, and the third stays unspent.
        Assert.Equal((1, 1), After("SpreadButton"));
        // Taking a point from a department that has none leaves it at zero.
        Assert.Equal((0, 0), After("ResetButton", "SUBTRACT_PHOTO"));
        Assert.Equal((0, 2), After("ADD_SCRIPT", "ADD_SCRIPT"));
        dialogEvents.DidNotReceive().SendEvent("TUTORIAL_POINTS_USED");
        // From (0, 2) the first click spends the third and last point. The second finds none left,
        // so the result is (1, 2) and the tutorial event is sent just once.
        Assert.Equal((1, 2), After("ADD_PHOTO", "ADD_PHOTO"));
        dialogEvents.Received(1).SendEvent("TUTORIAL_POINTS_USED");
        Assert.Contains("0/3", TextsOf("CreateAFilmResourcesSubmenu"));
        Assert.False(Engine.FindOnScreen("ADD_PHOTO").Get<Core.ButtonBase>()!.Interactable);
        Assert.Equal((1, 1), After("SUBTRACT_SCRIPT"));
        Assert.True(Engine.FindOnScreen("ADD_PHOTO").Get<Core.ButtonBase>()!.Interactable);

        (int Photo, int Script) After(params string[] buttons)
        {
            foreach (var button in buttons)
                player.Click(button);
            var resources = Film.Resources.FilmResources;
            return (resources[eFilmResourceType.PHOTO].Model.PointsInvested, resources[eFilmResourceType.SCRIPT].Model.PointsInvested);
        }
    }

    [Fact]
    public void A_department_without_anybody_in_it_asks_for_staff_and_not_to_be_built_again()
    {
        // The room is built without a booth, so it exists but has nobody in it. That sets it apart
        // from the sound studio, which is not there at all.
        studio.Erect("F01_R_SCRIPT");
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("NextButton");

        Assert.Contains("Hire somebody there first", TextsOf("CreateAFilmResourcesSubmenu"));
        Assert.Contains("Build the sound studio", TextsOf("CreateAFilmResourcesSubmenu"));
        Assert.DoesNotContain("Build the writers' house", TextsOf("CreateAFilmResourcesSubmenu"));
    }

    [Fact]
    public void A_department_that_is_finished_while_a_film_is_planned_asks_for_staff()
    {
        player.Click("CreateButton");
        // The menu is already open when the room is finished, so the advice in step 2 must come
        // from the city as it is then.
        studio.Erect("F01_R_SCRIPT");
        player.ChooseAnIdea();
        player.Click("NextButton");

        Assert.Contains("Hire somebody there first", TextsOf("CreateAFilmResourcesSubmenu"));
    }

    [Fact]
    public void The_very_last_coin_is_enough_to_go_on()
    {
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("NextButton");
        // Leaves 379, one coin less than the 380 that the budget needs after the points are
        // spread.
        Purse.SpendMoney(player.Money - (200 + 6 * 30 - 1), "", eCurrencyConcept.HACK);
        player.Click("SpreadButton");
        player.Click("NextButton");
        Assert.Equal(2, Step);
        Assert.Contains("Can't afford", TextsOf("CreateAFilmMenu"));
        Assert.Equal(["Not enough money for this budget"], TextsOf("FootLine"));

        // The 380th coin makes budget and purse equal, which is enough. The caption changes
        // without any further click.
        Purse.AddMoney(1, "", eCurrencyConcept.WAGES);
        Assert.Contains("Budget", TextsOf("CreateAFilmMenu"));
        player.Click("NextButton");
        Assert.Equal(3, Step);
    }

    [Fact]
    public void While_a_film_is_shot_its_theme_counts_down_and_no_other_begins()
    {
        Themes.UnlockThematic(eThematicType.GHOST);
        // The film in the making uses the western theme and is left in the middle of its
        // recording.
        var shooting = studio.ShootFilm(until: eFilmState.RECORDING);
        player.Click("CreateButton");
        Assert.Equal(eFilmLengthType.CLIP, Film.LengthType);

        player.Choose("Theme", "WESTERN");
        // The card refuses the choice and the popup stays open, so its countdown can be read and
        // Pick can take another card from it later.
        Assert.Equal(["Wild West", "Being shot", $"0:00:{shooting.RemainingRecordingTime:00}"], TextsOf("SelectableButton_WESTERN"));
        shooting.FinishFilm();
        player.Wait(.1f);
        Assert.Equal(["Wild West", "Premiere first"], TextsOf("SelectableButton_WESTERN"));
        player.Pick("GHOST");
        player.Choose("Genre", "DRAMA");
        player.Click("NextButton");

        // A complete choice of cards does not help while another film is in production: the hint
        // explains it, and it is the only thing marked.
        Assert.Equal(1, Step);
        Assert.Equal(["Quiet on the set!", "Release the film in production before you begin another."], TextsOf("Hint"));
        Assert.Equal(["Hint"], Warned);
    }

    [Fact]
    public void The_quality_of_a_grand_theme_is_grouped_like_all_numbers()
    {
        // The three levels are discovered in rising order, the last one lifting the quality from
        // 1,000 to 1,600.
        studio.Discover("I_UNLOCK_SPACE_LVL_1", "I_UNLOCK_SPACE_LVL_2", "I_UNLOCK_SPACE_LVL_3");
        player.Click("CreateButton");
        player.Choose("Theme", "SPACE");

        Assert.Contains("Quality +1,600", TextsOf("ThemeButton"));
        var research = studio.Game.Get<UIInvestigationsAdapter>().GetFormattedDescription(studio.Research("I_UNLOCK_SPACE_LVL_3"));
        Assert.Contains("from 1,000 to 1,600", research);
    }

    [Fact]
    public void A_theme_whose_film_is_gone_is_free_again()
    {
        var western = Themes.Thematics[eThematicType.WESTERN];
        western.SetThematicState(eThematicState.FILMING);
        // The theme claims to be in use by film 99, but no film was started in this studio.
        // Without a release it would stay locked for good.
        western.Model.SetFilmID(99);

        player.Click("CreateButton");
        player.Choose("Theme", "WESTERN");

        Assert.Equal((eThematicType.WESTERN, false), (Film.MainThematic, western.IsFilming));
    }

    [Fact]
    public void A_department_shows_the_best_that_is_known_of_it()
    {
        var (relations, adapter) = (studio.Game.Get<IRelationsSystem>(), studio.Game.Get<UIFilmResourcesAdapter>());
        // PlanFilm chooses the western theme, which is why learning about that theme raises the
        // score below.
        var film = studio.PlanFilm();
        film.SetGenre(eGenreStat.COMEDY);
        Assert.Equal(0, Score());
        Learn(eRelationType.RESOURCE_GENRE, (int)eGenreStat.COMEDY);
        Assert.Equal(1, Score());
        Learn(eRelationType.RESOURCE_THEME, (int)eThematicType.WESTERN);
        Assert.Equal(2, Score());
        film.SetGenre(eGenreStat.UNKNOWN);
        // Without a genre the score is zero, even though the relation to the theme is still known.
        Assert.Equal(0, Score());

        int Score() => adapter.GetRelationScore(film, film.Resources.FilmResources[eFilmResourceType.PHOTO]);

        // The random choice is made from a list with a single candidate, so its outcome is
        // certain.
        void Learn(eRelationType type, int subject) => relations.UnlockRandomRelation([new(type, (int)eFilmResourceType.PHOTO, subject)]);
    }

    /// <summary>
    /// Leaves the player in step 3 with everything chosen and nothing paid. The next click on
    /// NextButton starts the film.
    /// </summary>
    void ComposeUpToTheStart()
    {
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("NextButton");
        player.Click("SpreadButton");
        player.Click("NextButton");
        player.Cast();
    }

    /// <summary>
    /// Gathers the labels at any depth below the named object, in tree order. Tests that compare
    /// whole lists rely on that order.
    /// </summary>
    string[] TextsOf(string name) => [.. Engine.FindOnScreen(name).GetAllInChildren<Label>().Select(label => label.Text)];

    /// <summary>
    /// The action runs while the field is still being edited, so it decides how the typing ends: by
    /// Enter, by going back or not at all. Clicking the field again goes on from the text already
    /// there.
    /// </summary>
    void Write(string letters, Action andThen)
    {
        player.Click("NameField");
        foreach (var letter in letters)
            Engine.Input.Type(letter);
        player.Wait(.1f);
        andThen();
        player.Wait(.1f);
    }
}
