/*
 * Asks the tutorial services which tutorial is due while the studio changes, and checks who may
 * start one. Most checks run in a studio whose settings disable tutorials, so that none starts by
 * itself and changes the answers. Due first marks as complete whatever the player has already
 * done, then returns the name of the first tutorial left, or Unknown.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>Which tutorial is due, asked in a studio where none starts by itself.</summary>
public sealed class TutorialRulesTests
{
    [Fact]
    public void The_first_one_that_is_due_is_proposed_and_what_the_player_has_done_is_skipped()
    {
        using var studio = OpenWithoutTutorials();
        var (tutorials, progress) = (studio.Game.Get<ITutorialsService>(), studio.Game.Get<ITutorialProgressService>());
        Assert.Equal("Tutorial01", Due());

        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        Assert.Equal("Tutorial02", Due());
        // The first upgrade of the photo zone stands for what Tutorial02 teaches, so it is skipped
        // and nothing is due until the film is finished.
        studio.Zone(Tutorial02.PhotoZoneId).Upgrades.Upgrades[0].SetLevel(1);
        Assert.Equal("Unknown", Due());
        film.FinishFilm();
        Assert.Equal("Tutorial03", Due());
        // Tutorial11 is completed along the way although it was never proposed.
        Assert.Equal(["Tutorial01", "Tutorial02", "Tutorial11"], studio.CompletedTutorials.Order());

        // With three films counted, completing each tutorial in turn makes the next one due, up to
        // Tutorial07.
        studio.Game.Get<IStatisticsSystem>().SetInt(KinetraStatisticsService.TotalFilmsCountId, 3);
        foreach (var next in new[] { "Tutorial03", "Tutorial04", "Tutorial05", "Tutorial06", "Tutorial07" })
        {
            Assert.Equal(next, Due());
            progress.Complete(next);
        }
        Assert.Equal("Unknown", Due());

        // Tutorial08 waits for a new session. Reopening calls for fresh services, and Due reads
        // the same variables, so it asks the new ones too.
        studio.Reopen();
        (tutorials, progress) = (studio.Game.Get<ITutorialsService>(), studio.Game.Get<ITutorialProgressService>());
        Assert.Equal("Tutorial08", Due());
        progress.Complete("Tutorial08");
        studio.Erect("F01_R_SCRIPT", "F01_MARKETING");
        Assert.Equal("Tutorial10", Due());
        // The laboratory puts Tutorial09 ahead of Tutorial10, but putting the idle builder to work
        // withdraws it again.
        studio.Erect("F01_RESEARCH_1");
        Assert.Equal("Tutorial09", Due());
        var builders = studio.Game.Get<IBuildersSystem>();
        builders.PutToWork(builders.AnyIdle, studio.Zone("F01_HEADQUARTERS"));
        Assert.Equal("Tutorial10", Due());

        string Due()
        {
            tutorials.CompleteCompletedTutorials();
            return tutorials.FindTutorialToStart();
        }
    }

    [Fact]
    public void One_that_is_asked_for_by_name_starts_only_when_no_earlier_one_is_due()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var (helper, progress) = (studio.Game.Get<ITutorialHelper>(), studio.Game.Get<ITutorialProgressService>());
        // Nothing else can start while Tutorial01 is running, so it is finished first.
        Assert.Equal((eKinetraTutorial.Tutorial01, false), (helper.CurrentTutorial, helper.TryToStartAnyTutorial()));
        helper.FinishTutorial("Tutorial01");
        progress.Complete("Tutorial03");

        // Tutorial04 is due and comes earlier, so Tutorial05 is refused, and the refusal leaves
        // Tutorial04 free to start below.
        Assert.False(helper.TryToStartTutorial(eKinetraTutorial.Tutorial05));
        Assert.False(helper.TryToStartTutorial(eKinetraTutorial.None));
        Assert.True(helper.TryToStartTutorial(eKinetraTutorial.Tutorial04));
    }

    /// <summary>
    /// Outside development the setting has no effect, so a tutorial is already running once the
    /// studio is open.
    /// </summary>
    [Fact]
    public void Only_developers_can_switch_tutorials_off()
    {
        using var studio = OpenWithoutTutorials(isDevelopment: false);

        Assert.True(studio.Game.Get<ITutorialsService>().IsAnyTutorialRunning);
    }

    static OpenedStudio OpenWithoutTutorials(bool isDevelopment = true) => new(
        overrides: builder => builder.RegisterInstance(new GameSettings { TUTORIAL_DISABLED = true }),
        isDevelopment: isDevelopment, isBeginner: true);
}
