/*
 * Runs task graphs on a test stage and checks in what order their tasks start and when booting
 * counts as finished. Each test builds a graph with Boot and Then, hands it to Start, which puts
 * it in the scene and starts its manager, and then moves time on with studio.Step. The helper
 * tasks write to the shared done list when they start, not when they complete, so the list tells
 * the order of starts. What is still open is read from the manager instead.
 */
using System.Collections;
using Autofac;
using Orvanta.Core;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

public sealed class TaskGraphTests : IDisposable
{
    readonly TestStage studio = new();
    /// <summary>
    /// xUnit makes a new instance for each test, so the list and the stage begin empty every time.
    /// </summary>
    readonly List<string> done = [];

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Completes inside its own start unless isLong is set; a long one stays open until the test
    /// calls Complete or destroys its object.
    /// </summary>
    sealed class Work(TaskGraphTests test, string name, bool isLong = false) : Core.Task
    {
        protected override void DoStart()
        {
            test.done.Add(name);
            if (!isLong)
                Complete();
        }
    }

    sealed class CachedWork(TaskGraphTests test) : TaskCacheable
    {
        protected override void DoStartCache()
        {
            test.done.Add("cached");
            Complete();
        }
    }

    sealed class BrokenWork(bool isRoutine) : Core.Task
    {
        protected override void DoStart()
        {
            // The same failure takes two ways: out of a routine after DoStart has returned, or
            // straight out of DoStart itself.
            if (isRoutine)
                Run(BreakLater());
            else
                throw new IOException("The plan is lost.");
        }

        static IEnumerator BreakLater()
        {
            // The first resume ends here, so the throw comes only at the next one.
            yield return null;
            throw new IOException("The plan is lost.");
        }
    }

    sealed class Splash(List<string> done) : Component, IStartFailureListener
    {
        public void OnStartFailed() => done.Add("popup");
    }

    TaskManager Start(TaskGraph graph)
    {
        studio.Scene.Add(graph);
        graph.Manager.StartTasks();
        return graph.Manager;
    }

    [Fact]
    public void Steps_follow_each_other_and_those_without_dependencies_are_done_at_once()
    {
        var login = new Work(this, "login", isLong: true);
        var manager = Start(new TaskGraph("Start")
            .Boot(new Work(this, "language"))
            .Boot(login, new Work(this, "track"))
            .Boot(new Work(this, "city")));

        // No step has been taken yet: language completes while starting, which lets both tasks of
        // the second Boot start within the same call, and city waits for login.
        Assert.Equal(["language", "login", "track"], done);
        studio.Step(5);
        Assert.False(manager.bootCompleted);
        // Language and track are complete out of four boot tasks, 2 / 4 = .5.
        Assert.Equal(.5f, manager.GetBootProgress());

        login.Complete();
        studio.Step(2);
        Assert.Equal("city", done[^1]);
        Assert.True(manager.bootCompleted);
        Assert.Equal(1, manager.GetBootProgress());
    }

    [Fact]
    public void The_end_is_told_one_look_after_the_start_at_the_earliest_and_waits_for_boot_tasks_only()
    {
        var ends = new List<LoadingEndEvent>();
        var bus = studio.Services.Resolve<IMessageBus>();
        bus.Subscribe<LoadingEndEvent>(ends.Add);

        var manager = Start(new TaskGraph("Start").Then(new Work(this, "tutorial", isLong: true)));
        Assert.False(manager.bootCompleted);
        studio.Step();

        Assert.Equal(.1f, Assert.Single(ends).delta, .001f);
        // The tutorial was added with Then and is still open, yet the end has been told; without
        // boot tasks the progress reads 0, not 1.
        Assert.Equal(0, manager.GetBootProgress());
    }

    [Fact]
    public void Started_again_a_procedure_runs_anew_except_for_what_is_needed_once()
    {
        var once = new Work(this, "once");
        var manager = Start(new TaskGraph("Start").Boot(once).Boot(new CachedWork(this)).Boot(new Work(this, "always")));
        studio.Step(3);
        // Set only after the first run, so it affects nothing but the restart.
        once.dontRunAgain = true;

        manager.StopTasks();
        manager.StartTasks();
        studio.Step(3);

        // The second run adds just "always": the flag holds back one task, and the cached one is
        // not started again either.
        Assert.Equal(["once", "cached", "always", "always"], done);
        Assert.True(manager.bootCompleted);
    }

    [Fact]
    public void A_dependency_that_is_gone_holds_nobody_up()
    {
        var lost = new Work(this, "lost", isLong: true);
        Start(new TaskGraph("Start").Boot(lost).Boot(new Work(this, "next")));
        // The task never completes; the loss of its object alone lets the next one start.
        lost.Object.Destroy();
        studio.Step();
        Assert.Equal(["lost", "next"], done);
    }

    [Fact]
    public void A_task_depends_on_another_once()
    {
        var (one, other) = (new Work(this, "one"), new Work(this, "other"));
        Start(new TaskGraph("Start").Boot(one, other));

        Assert.True(one.AddDependency(other));
        Assert.False(one.AddDependency(other));
        Assert.True(one.RemoveDependency(other));
        Assert.False(one.RemoveDependency(other));
        Assert.Empty(one.dependencies);
    }

    [Theory]
    [InlineData(false, true, "popup")]
    [InlineData(true, true, "popup")]
    [InlineData(false, false, "next")]
    [InlineData(true, false, "next")]
    public void A_task_that_throws_is_reported_or_else_passed_over(bool isRoutine, bool hasSplash, string expected)
    {
        if (hasSplash)
            studio.Scene.Add(new SceneObject { new Splash(done) });

        // With a listener in the scene the failure goes to it and "next" never starts; without one
        // the graph moves on.
        Start(new TaskGraph("Start").Boot(new BrokenWork(isRoutine)).Boot(new Work(this, "next")));
        studio.Step(5);

        Assert.Equal([expected], done);
    }
}
