/*
 * Creates a zone's jobs with itself as their listener, and passes what it hears to whoever asked
 * for the job. The two are linked by the job's id: CreateJob enters the link, and the end of the
 * job takes it out. On the way the zone's view, if there is one, is told when use begins and ends.
 */
using Orvanta.TimedJobs;

namespace Orvanta.Zones;

/// <summary>The work under way in one zone, each piece with whoever waits for it.</summary>
public sealed class ZoneTimedJobsSubController(
    ZoneController zone, ITimedJobsSystem jobsSystem, IZoneTimedJobEffectsService effectsService, EngineLog log,
    ITimedJobDurationProvider? optionalJobDurationProvider = null)
    : ZoneSubController(zone), ITimedJobEventsListener
{
    readonly Dictionary<int, ITimedJobEventsListener> listenersByJob = [];

    /// <summary>
    /// The jobs stay in the jobs system, but their events no longer reach those who waited.
    /// </summary>
    public void Dispose() => listenersByJob.Clear();

    public TimedJobController CreateJob(ITimedJobEventsListener listener) =>
        CreateJob(listener, zone.model.GetJobDuration(zone.model.level), effectsService.CreateEffects(zone));

    public TimedJobController CreateJob(ITimedJobEventsListener listener, float duration, ITimedJobEffect[] effects)
    {
        var job = jobsSystem.Create(duration, effects, this);
        // Has to happen before the job is started, or OnJobStarted would find nobody to tell.
        // Create leaves the job unstarted, so there is time.
        RegisterJob(job, listener);
        return job;
    }

    public TimedJobController CreateJob(ITimedJobEventsListener listener, int type)
    {
        // Without a provider the type has no effect: the error is logged and the job takes the
        // duration of the zone's level.
        if (optionalJobDurationProvider is not null)
            return CreateJob(listener, optionalJobDurationProvider.GetJobDuration(zone, type), effectsService.CreateEffects(zone));
        log.Error("The optionalJobDurationProvider hasn't been injected. Using the default job creator.");
        return CreateJob(listener);
    }

    /// <summary>
    /// A second listener for the same job replaces the first.
    /// </summary>
    public void RegisterJob(TimedJobController job, ITimedJobEventsListener listener) => listenersByJob[job.model.id] = listener;

    public void UnregisterJob(TimedJobController job) => listenersByJob.Remove(job.model.id);

    public ITimedJobEventsListener? FindListener(int jobId) => listenersByJob.GetValueOrDefault(jobId);

    public void OnJobStarted(TimedJobController job)
    {
        zone.baseView?.OnUseStarted();
        FindListener(job.model.id)?.OnJobStarted(job);
    }

    public void OnJobProgress(TimedJobController job) => FindListener(job.model.id)?.OnJobProgress(job);

    public void OnJobFinished(TimedJobController job)
    {
        zone.baseView?.OnUseFinished();
        FindListener(job.model.id)?.OnJobFinished(job);
        // Comes last, because the lookup above needs the entry. A job that the listener creates in
        // answer has an id of its own and keeps its link.
        UnregisterJob(job);
    }
}

public interface IZoneTimedJobEffectsService
{
    ITimedJobEffect[] CreateEffects(ZoneController zone);
}

public sealed class ZoneTimedJobEffectsDefaultService : IZoneTimedJobEffectsService
{
    /// <summary>
    /// An empty array rather than null, as the controller loops over the effects unchecked.
    /// </summary>
    public ITimedJobEffect[] CreateEffects(ZoneController zone) => [];
}

public interface ITimedJobDurationProvider
{
    float GetJobDuration(ZoneController zone, int type);
}
