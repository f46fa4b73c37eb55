/*
 * Holds one job for a person and reacts to its callbacks: the start shows the gauge, progress
 * moves it along with the figure, and the end takes it away after a pause.
 */
using Orvanta.TimedJobs;

namespace Orvanta.People;

/// <summary>The piece of work that a person has in hand. Its gauge goes wherever the person goes.</summary>
public class PeopleTimedJobSubController(PeopleController person, Tweens tweens) : ITimedJobEventsListener
{
    const double SecondsAfterFinish = 1;

    public TimedJobController? CurrentJob { get; set; }

    public bool IsWorkingOnJob => CurrentJob is { IsFinished: false };

    /// <summary>Whoever leaves the city takes the gauge along.</summary>
    public virtual void Dispose()
    {
        CurrentJob?.DespawnFromWorld();
        CurrentJob = null;
    }

    public void StartJob(TimedJobController job)
    {
        // Set before Start, so callbacks raised during the start already find the job here.
        CurrentJob = job;
        job.Start();
    }

    public void FinishJob() => CurrentJob?.Finish();

    public void Tick(float deltaTime) => CurrentJob?.Tick(deltaTime);

    public virtual void OnJobStarted(TimedJobController job)
    {
        job.SpawnInWorld();
        Follow(job);
    }

    public virtual void OnJobProgress(TimedJobController job) => Follow(job);

    public virtual void OnJobFinished(TimedJobController job)
    {
        if (job.view is null)
            return;
        // The finished gauge stays visible for one second. The tween keeps the job itself, so
        // CurrentJob can be dropped at once and a new job can begin meanwhile.
        tweens.Sequence().AppendInterval(SecondsAfterFinish).Append(job.DespawnFromWorld);
        CurrentJob = null;
    }

    void Follow(TimedJobController job)
    {
        // Moves nothing unless both the gauge and the figure exist.
        if (job.view is { } gauge && person.BaseView is { } figure)
            gauge.Position = figure.Position;
    }
}
