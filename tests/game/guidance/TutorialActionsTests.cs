/*
 * Runs single tutorial actions in a staged studio and checks their effect on a film, the menus and
 * the input. Run puts an action into a small state machine and returns the state reached at once,
 * which tells the event that was raised, or ACT if the machine has not moved on. One test takes a
 * film from building its set to finished production, the other hides, locks and unlocks buttons,
 * so the steps within each test build on one another.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests.Guidance;

public sealed class TutorialActionsTests : DialogStage
{
    const string Set = StudioProgress.FirstSet;

    [Fact]
    public void A_graph_can_start_the_sample_film_and_hurry_it_to_its_end()
    {
        var money = player.Money;
        // With no film in the set, filming counts as finished and not as running.
        Assert.Equal(("YES", "NO"), AskAboutFilming());

        Run(new HackFilmStart());
        // The repeated start must neither cost money nor disturb the film, which is still building
        // its set afterwards.
        Run(new HackFilmStart());
        var film = studio.Film;
        Assert.Equal((eThematicType.WEREWOLF, eGenreStat.ACTION), (film.MainThematic, film.Genre));
        Assert.Equal((eFilmState.BUILDING_SET, money), (film.model.state, player.Money));

        Run(new StartFilmPrematurely { LocalStaticId = Set });
        Assert.True(film.IsRecording);
        Assert.Equal(("NO", "YES"), AskAboutFilming());

        // Naming a set in which this film isn't shot has to leave it unfinished.
        Run(new CompleteFilmPrematurely { LocalStaticId = "F01_LOCAL02" });
        Assert.False(film.HasFinishedProduction);
        Run(new CompleteFilmPrematurely { LocalStaticId = Set });
        Assert.True(film.HasFinishedProduction);
    }

    [Fact]
    public void A_graph_decides_what_can_be_seen_and_clicked()
    {
        player.Tap("F01_HEADQUARTERS");
        Run(new CloseZoneMenu());
        player.Wait(1);
        Assert.True(Get<KinetraUISystem>().IsOnMainMenu);

        Run(new ActivateTutorialButton("QuestsButton") { active = false });
        Assert.Null(Engine.Scenes.FindObject("QuestsButton"));
        Run(new ActivateTutorialButton("QuestsButton"));
        // The click that follows is swallowed, so the main menu stays; only naming the button in
        // the next lock lets it through.
        Run(new LockInput());
        player.Click("QuestsButton");
        Assert.True(Get<KinetraUISystem>().IsOnMainMenu);

        Run(new LockInputToElement { ElementName = "QuestsButton" });
        player.Click("QuestsButton");
        Assert.IsType<QuestsPopup>(Get<KinetraUISystem>().CurrentMenu);
        // The action doesn't leave its state at once, hence ACT; its effect shows in the emptied
        // name filter.
        Assert.Equal("ACT", Run(new UnlockAll()));
        Assert.Equal("", Get<ISelectService>().ObjectNameFilter);
    }

    (string Finished, string Running) AskAboutFilming() => (
        Run(new IsFilmingFinished { localId = Set, yesEvent = "YES", noEvent = "NO" }),
        Run(new IsFilmingInLocal { localId = Set, yesEvent = "YES", noEvent = "NO" }));

    /// <summary>The state to which the action leads at once.</summary>
    string Run(StateAction action)
    {
        var fsm = new Fsm(new StateMachineGraph()
            .State("ACT").Do(_ => action).On("YES", "YES").On("NO", "NO").OnFinished("FINISHED")
            .State("YES").State("NO").State("FINISHED"));
        Get<Scene>().Add(new SceneObject { fsm });
        fsm.Initialize();
        fsm.Enable();
        return fsm.Machine.Current!.Name;
    }
}
