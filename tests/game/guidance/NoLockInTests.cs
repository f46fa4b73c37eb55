/*
 * Checks that a player can go on after leaving a tutorial at any recorded click, and that the
 * guard frees a player whose script can't continue. RecordExits plays the tutorials once and keeps
 * a save for each distinct state; the main theory restores these saves under a Trouble and lets a
 * Pupil follow while Fidget disturbs every click. The remaining tests break or delay single
 * lessons. Most end in AssertPlayable, which also searches the log for exceptions.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>No tutorial can lock a player in, wherever they leave it and whatever they come back to.</summary>
public sealed class NoLockInTests
{
    /// <summary>What the window's cross would save at each click of each tutorial, as far as the saves differ.</summary>
    static readonly Lazy<List<Exit>> exits = new(RecordExits);

    public enum Trouble { None, EmptyPurse, BusyBuilderAndServerAway }

    [Theory]
    [InlineData(Trouble.None)]
    [InlineData(Trouble.EmptyPurse)]
    [InlineData(Trouble.BusyBuilderAndServerAway)]
    public void The_game_can_be_played_on_after_leaving_at_any_step(Trouble trouble)
    {
        // The list is recorded at the first access and shared by the three cases of the theory.
        foreach (var (index, exit) in exits.Value.Index())
        {
            using var studio = new OpenedStudio(exit.Save, isBeginner: true, open: false);
            // Gives 0 or 5 minutes. Exit 3 is left for 5 minutes with None, (3 + 0) % 2 * 5, and
            // for 0 with EmptyPurse, (3 + 1) % 2 * 5, so an exit meets both absences across the
            // troubles.
            var absence = TimeSpan.FromMinutes((index + (int)trouble) % 2 * 5);
            // The studio starts closed, so that its clock can first be moved from its own time to
            // the moment of the exit plus the absence.
            studio.Reopen(after: exit.Time + absence - studio.Clock.GetUtcNow());
            if (exit.IsReturning)
                studio.Reopen();
            if (studio.Game.Get<KinetraUISystem>().CurrentMenu is WelcomeMenu)
                new Playtester(studio).Click("ContinueButton");
            // The seed depends only on exit and trouble, so a failing case repeats the same moves.
            var luck = new Random(index + 100 * (int)trouble);
            // Even exits get a wide window and odd ones a tall one. Under EmptyPurse the wide
            // window goes with 5 minutes of absence, otherwise with none.
            studio.Game.Engine.Screen.Resize(index % 2 == 0 ? 1280 : 720, index % 2 == 0 ? 800 : 1280);
            Cause(trouble, studio);

            // The pupil looks for the arrow only after BeforeClick has run, so its click goes
            // where the target is after the fidgeting.
            new Pupil(studio) { BeforeClick = () => Fidget(studio, luck, trouble) }.Follow();

            AssertPlayable(studio, $"{trouble} at {exit.State}");
        }
    }

    [Theory]
    [InlineData("{FILTER Nobody}\n{WAIT_EVENT NEVER}", 0)]
    [InlineData("{CLICK F01_LOCAL_4 NEVER}", 0)]
    [InlineData("{CLICK F01_R_FX NEVER}", 12)]
    public void The_guard_lets_go_at_a_target_that_is_out_of_reach_or_does_nothing(string script, int clicks)
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var player = new Playtester(studio);
        // Centring the camera on F01_R_FX lets the taps below reach that building.
        const string Opening = "{DIALOG HIDE}\n{CAMERA CENTER F01_R_FX}\n{CAMERA ZOOM 0}\n";
        studio.Game.Get<DialogFromFileSystem>().Launch(Opening + script, null, "Test");
        player.Wait(2);

        for (var click = 0; click < clicks; click++)
        {
            // The guard must still hold on before each tap; twelve taps without effect are not yet
            // a reason to let go.
            Assert.True(new Pupil(studio).IsInTutorial);
            player.Tap("F01_R_FX");
        }
        // The patience is waited out after the last tap, by which time the guard must have
        // released the player.
        player.Wait(TutorialGuard.Patience);

        AssertPlayable(studio, script);
    }

    [Fact]
    public void An_error_in_the_first_moment_of_a_lesson_leaves_the_player_the_main_menu()
    {
        using var studio = new OpenedStudio(isBeginner: true, open: false);
        studio.Start();
        // The studio is started by hand and advanced in steps of a tenth of a second, so that the
        // error strikes as soon as the city is shown and the lesson runs.
        while (!studio.ShowsCity || !new Pupil(studio).IsInTutorial)
            studio.Game.Play(.1f);

        studio.Game.Get<ErrorPopupController>().Show("Test");
        studio.Game.Play(2);
        new Playtester(studio).Click("AcceptButton");

        // The interrupted lesson counts as completed, so it can't catch the player again.
        Assert.Contains("Tutorial01", studio.CompletedTutorials);
        AssertPlayable(studio, "After an early error");
    }

    /// <summary>The arrow then points at the actor who has just been cast, as long as another role is open.</summary>
    [Fact]
    public void The_first_lesson_ends_also_in_an_old_studio_whose_westerns_have_more_roles()
    {
        using var studio = new OpenedStudio();
        studio.Grow();

        studio.Force(eKinetraTutorial.Tutorial01);
        // Follow fails when the lesson lasts longer than 60 seconds of game time, instead of its
        // usual 300.
        new Pupil(studio).Follow(patience: 60);

        AssertPlayable(studio, "After the first lesson in an old studio");
    }

    [Fact]
    public void The_guard_has_all_the_time_in_the_world_for_a_player_who_only_hesitates()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var pupil = new Pupil(studio);
        // Presses in the middle read the lines away until the script waits for a real click.
        while (studio.Game.Get<DialogFromFileSystem>().CurrentCommand is not DialogCommandClick)
            pupil.Press(studio.Game.Engine.Screen.Size / 2);

        studio.Game.Play(120);

        // The filter still names the button after two minutes, which shows that the guard hasn't
        // let go.
        Assert.Equal("CreateButton", studio.Game.Get<ISelectService>().ObjectNameFilter);
    }

    /// <summary>
    /// Runs at the start and again before each click, so money earned meanwhile is spent again and
    /// a builder is sent back to work. IsAway is assigned for all troubles, which keeps the server
    /// present in the other two.
    /// </summary>
    static void Cause(Trouble trouble, OpenedStudio studio)
    {
        var (currencies, builders) = (studio.Game.Get<ICurrencyService>(), studio.Game.Get<IBuildersSystem>());
        studio.Server.IsAway = trouble == Trouble.BusyBuilderAndServerAway;
        if (trouble == Trouble.EmptyPurse)
            currencies.SpendMoney(currencies.MoneyAmount, "Test", eCurrencyConcept.UNKNOWN);
        if (trouble == Trouble.BusyBuilderAndServerAway)
            builders.PutToWork(builders.AnyIdle, studio.Zone("F01_HEADQUARTERS"));
    }

    /// <summary>Clicks, drags, scrolls and presses the back key anywhere, while the trouble goes on.</summary>
    static void Fidget(OpenedStudio studio, Random luck, Trouble trouble)
    {
        var engine = studio.Game.Engine;
        Cause(trouble, studio);
        luck.Fidget(engine);
        studio.Game.Play(.1f);
        // The extra press at a random place comes only while a filter limits what can be clicked.
        if (engine.Input.isFilterEnabled)
            new Pupil(studio).Press(luck.Anywhere(engine));
    }

    static void AssertPlayable(OpenedStudio studio, string situation)
    {
        studio.AssertPlayable(situation);
        Assert.DoesNotContain(studio.Game.Log, line => line.Contains("Exception"));
    }

    /// <summary>
    /// Plays the first lessons, then releases a second and a third film, then returns to a grown
    /// studio, following the tutorials after each. Record runs before the pupil's clicks and
    /// captures the variable isReturning, so exits taken after it is switched carry true.
    /// DistinctBy keeps the first exit of each state.
    /// </summary>
    static List<Exit> RecordExits()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var (recorded, isReturning) = (new List<Exit>(), false);
        var pupil = new Pupil(studio) { BeforeClick = Record };
        pupil.Follow();
        for (var film = 2; film <= 3; film++)
        {
            studio.ReleaseAnotherFilm();
            pupil.Follow();
        }
        studio.CloseMenus();
        studio.ComeBackToAGrownStudio();
        isReturning = true;
        pupil.Follow();
        return [.. recorded.DistinctBy(exit => exit.State)];

        void Record()
        {
            var saves = studio.Game.Get<IKinetraSaveService>();
            // The model is serialized only after Save has run, so that it holds the moment of this
            // click.
            saves.Save();
            var save = studio.Game.Get<IJsonSystem>().SerializeObject(saves.GetPersistentModel<GamePersistentModel>()!);
            recorded.Add(new Exit(save, studio.Clock.GetUtcNow(), isReturning, Describe(studio)));
        }
    }

    /// <summary>All that a save holds of what tutorials do or ask about.</summary>
    static string Describe(OpenedStudio studio)
    {
        var progress = studio.Game.Get<StudioProgress>();
        // Two exits with equal facts count as one. In the zone sum a level weighs 2 and a running
        // construction 1, so level 1 under construction gives 3 and a finished level 2 gives 4.
        // First needs at least one active quest and throws without it.
        object?[] facts =
        [
            studio.Game.Get<ITutorialHelper>().CurrentTutorial,
            studio.Game.Get<ITutorialProgressService>().GeneratePersistentData().tutorialsSteps.Count,
            studio.Game.Get<IFilmsSystem>().FilmsInProduction.Values.FirstOrDefault()?.model.state,
            studio.Zones.Sum(zone => 2 * zone.Level + (zone.IsBuilding ? 1 : 0) + zone.Upgrades.Upgrades.Sum(upgrade => upgrade.Level)),
            studio.Game.Get<IKinetraQuestSystem>().ActiveQuests.Keys.First(),
            progress.HasBegunResearch(DialogCommandCustomMethod.GhostInvestigationId),
            progress.ReleasedFilms > 2 && progress.CanAnalyze,
        ];
        return string.Join(' ', facts);
    }

    sealed record Exit(string Save, DateTimeOffset Time, bool IsReturning, string State);
}
