/*
 * Runs a tutorial, built as a small state graph, inside an opened studio and checks how it
 * resumes, how its progress is kept and how it is skipped or stopped. Start puts a
 * TutorialController and its state machine on one scene object, then hands a TaskInitTutorial to
 * Run, which adds the task to the scene and plays on for a second. Graph supplies the states and
 * Step decides whether a state is still open. The tests then compare the task, the controller, the
 * user model, the input filter and the recorded analytics.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Tutorials;
using Orvanta.Game.Tests.City;
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The kind of tutorial whose progress the server keeps, put into the real game scene.</summary>
public sealed class FrameworkTutorialTests : IDisposable
{
    const string SetProgress = "Progress/Set";

    readonly FakeAnalytics analytics = new();
    readonly OpenedStudio studio;

    public FrameworkTutorialTests() =>
        studio = new OpenedStudio(overrides: builder => builder.RegisterInstance<IAnalyticsProvider>(analytics));

    UserModel User => studio.Game.Get<UserModel>();

    /// <summary>
    /// The pattern matches only events with exactly these two categories; "intro" is the id that
    /// Start gives to the controller.
    /// </summary>
    IEnumerable<string> TrackedSteps => from step in analytics.Events.OfType<DesignEvent>()
                                        where step.Categories is ["Tutorial", "intro"]
                                        select step.Name;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_tutorial_resumes_at_its_earliest_open_step_and_is_never_played_again()
    {
        var player = new Playtester(studio);
        var (tutorial, task) = Start(Graph());
        // DONE_BEFORE is closed, so play begins at OPEN, whose step finishes and leads to LEAD.
        // That state sets the filter whose target is read here.
        Assert.Equal((true, "intro", "QuestsButton"),
            (User.isTutorialRunning, User.currentTutorialId, studio.Game.Engine.Input.clickableObject));
        // The graph's only TrackTutorialStep carries 2, yet 0 and 1 are expected before it.
        Assert.Equal(["0", "1", "2"], TrackedSteps);

        // A click beside the filter's target must not move the graph on; the click on QuestsButton
        // then leads through LATER to END.
        player.Click("SettingsButton");
        Assert.False(task.IsCompleted);
        player.Click("QuestsButton");

        Assert.Equal((true, false, false), (task.IsCompleted, tutorial.isRunning, User.isTutorialRunning));
        Assert.False(studio.Game.Engine.Input.isFilterEnabled);
        Assert.Single(analytics.Events.OfType<TutorialCompletionEvent>());
        studio.Reopen();
        (tutorial, task) = Start(Graph());
        // Step still calls itself open in the new graph, so only the kept progress can end the
        // task at once.
        Assert.Equal((true, false, 2), (task.IsCompleted, tutorial.isRunning, tutorial.GetTrackingProgress()));
    }

    [Fact]
    public void Progress_never_goes_down_and_completion_is_never_undone()
    {
        var (tutorial, _) = Start(Graph());

        // The query is lazy: the levels are sent while Assert.Equal walks it. The first 7 is a
        // rise, 5 is lower, the second 7 is no rise, and after the completed level even 200,000 is
        // refused.
        var sent = new[] { 7, 5, 7, TutorialController.COMPLETED_PROGRESS_LEVEL, 200_000 }.Select(level =>
        {
            var isSent = tutorial.SetProgress(level);
            studio.Game.Play(1);
            return isSent;
        });

        Assert.Equal([true, false, false, true, false], sent);
        Assert.False(tutorial.SetTrackingProgress(2));
    }

    [Fact]
    public void A_tutorial_with_nothing_to_resume_completes_at_once()
    {
        var (tutorial, task) = Start(new StateMachineGraph().State("ONLY").Do<ResumableTutorialStep>());

        Assert.True(task.IsCompleted && tutorial.IsTutorialCompleted());
        Assert.Single(studio.Server.Received, SetProgress);
    }

    [Fact]
    public void Skipping_does_the_open_steps_and_stopping_does_none()
    {
        var skipped = new List<int>();
        var (tutorial, task) = Start(Graph(skipped));
        var stop = new TaskStopAllTutorials();
        Run(stop);
        Assert.Equal((false, false, false), (tutorial.isRunning, User.isTutorialRunning, task.IsCompleted));

        // The stopped tutorial has to be enabled again before it is skipped. The skip then reaches
        // steps 2 and 3 but not 1, which is closed.
        tutorial.Enable();
        tutorial.SkipTutorial();

        Assert.Equal([2, 3], skipped);
        Assert.Equal((false, true), (tutorial.isRunning, task.IsCompleted));
    }

    /// <summary>
    /// No transition leaves DONE_BEFORE, so a tutorial that started there instead of at the
    /// earliest open step would get stuck.
    /// </summary>
    static StateMachineGraph Graph(List<int>? skipped = null) => new StateMachineGraph()
        .State("DONE_BEFORE").Do(_ => new Step(isOpen: false, skipped) { tutorialStep = 1 })
        .State("OPEN").Do(_ => new Step(isOpen: true, skipped) { tutorialStep = 2 }).OnFinished("LEAD")
        .State("LEAD")
            .Do(_ => new TrackTutorialStep { tutorialStep = 2 })
            .Do(_ => new PlaySound { soundName = "dialog_appear" })
            .Do(_ => new FilterInput { clickableObject = "QuestsButton" })
            .On("OnTouchHandled", "LATER")
        .State("LATER").Do(_ => new Step(isOpen: true, skipped) { tutorialStep = 3 }).OnFinished("END")
        .State("END")
            .Do(_ => new SetTutorialProgress { progressLevel = TutorialController.COMPLETED_PROGRESS_LEVEL })
            .Do<FinishTutorial>();

    (TutorialController, TaskInitTutorial) Start(StateMachineGraph graph)
    {
        var tutorial = new TutorialController("intro");
        studio.Game.Get<Scene>().Add(new SceneObject { tutorial, new Fsm(graph) { isManualUpdate = false } });
        var task = new TaskInitTutorial(tutorial);
        Run(task);
        return (tutorial, task);
    }

    /// <summary>
    /// The task must be in the scene before it is started, and the second of play lets it and the
    /// state machine go on.
    /// </summary>
    void Run(Core.Task task)
    {
        studio.Game.Get<Scene>().Add(new SceneObject { task });
        task.WaitDependencies();
        studio.Game.Play(1);
    }

    sealed class Step(bool isOpen, List<int>? skipped) : ResumableTutorialStep
    {
        public override bool ShouldResume() => isOpen;

        public override void SkipTutorialStep() => skipped?.Add(tutorialStep.Value);
    }
}
