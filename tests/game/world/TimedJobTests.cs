/*
 * Runs timed jobs on a test stage and writes down, in one list and in order, what listener, gauge
 * and pool are told. The test object plays listener, speed source and pool itself: the pool
 * reaches the container through Gauges, the other two go in with the Create calls. Time moves
 * through jobs.Tick, and xUnit builds a new object per test, so ids and heard start afresh.
 */
using Autofac;
using Orvanta.TimedJobs;

namespace Orvanta.Game.Tests.World;

public sealed class TimedJobTests : IDisposable, ITimedJobEventsListener, ITimedJobSpeedFactorService, ITimedJobViewsPool
{
    readonly TestStage stage;
    readonly ITimedJobsSystem jobs;
    readonly List<string> heard = [];
    Action? whenFinished;

    public TimedJobTests()
    {
        stage = new TestStage(new TimedJobsModuleInstaller(), new TimedJobsGameDefaultInstaller(), new Gauges(this));
        jobs = stage.Services.Resolve<ITimedJobsSystem>();
    }

    public void Dispose() => stage.Dispose();

    float ITimedJobSpeedFactorService.GetSpeedFactor() => 2;

    ITimedJobView ITimedJobViewsPool.Spawn() => CallLog.Substitute<ITimedJobView>(heard);

    void ITimedJobViewsPool.Despawn(ITimedJobView view) => heard.Add("gauge back");

    void ITimedJobEventsListener.OnJobStarted(TimedJobController job) => heard.Add($"{job.model.id} begins");

    void ITimedJobEventsListener.OnJobProgress(TimedJobController job) => heard.Add($"{job.model.id} at {job.Progress}");

    void ITimedJobEventsListener.OnJobFinished(TimedJobController job)
    {
        heard.Add($"{job.model.id} done");
        whenFinished?.Invoke();
    }

    [Fact]
    public void A_job_tells_how_far_it_is_ends_once_and_is_forgotten()
    {
        var job = jobs.Create(2, [], this);
        // Not started yet, so these 5 seconds leave no trace; after Start, 1.5 of 2 gives 0.75.
        jobs.Tick(5);
        job.Start();
        jobs.Tick(1.5f);
        Assert.Same(job, jobs.Find(1));
        // Overshoots to 2.5 of 2: the end is told without a last progress, and the Finish after it
        // adds nothing.
        jobs.Tick(1);
        job.Finish();
        Assert.Equal(["1 begins", "1 at 0.75", "1 done"], heard);
        Assert.Empty(jobs.CurrentJobs);
        Assert.Equal(2, jobs.Create(2, [], this).model.id);
    }

    [Fact]
    public void The_end_of_a_job_may_begin_the_next_one()
    {
        whenFinished = () =>
        {
            whenFinished = null;
            jobs.Create(4, [], this).Start();
        };
        jobs.CreateWithSpeedFactor(4, [], this, this).Start();
        // Factor 2 turns 2 into the full 4. The job begun in the callback gets nothing of this
        // tick, then 1 of 4.
        jobs.Tick(2);
        jobs.Tick(1);
        Assert.Equal(["1 begins", "1 done", "2 begins", "2 at 0.25"], heard);
    }

    [Fact]
    public void A_gauge_that_comes_late_shows_a_job_that_runs()
    {
        var job = jobs.Create(2, [], this);
        job.Start();
        job.SpawnInWorld();
        jobs.Tick(1);
        jobs.Tick(1);
        job.DespawnFromWorld();
        Assert.Equal(
            [
                "1 begins", "TimedJobView.ShowStart", "TimedJobView.ShowProgress 0.5", "1 at 0.5", "TimedJobView.ShowFinish", "1 done",
                "gauge back",
            ],
            heard);
    }

    sealed class Gauges(ITimedJobViewsPool pool) : Module
    {
        /// <summary>
        /// Autofac would dispose this instance with its container, but the pool is the test, which
        /// xUnit disposes.
        /// </summary>
        protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(pool).ExternallyOwned();
    }
}
