/*
 * Owns the list of jobs, numbers them from 1 and ticks them in the order of their creation. A new
 * job is listed at once but stands still until its Start is called. Finished jobs leave the list
 * at the end of a pass, and Find no longer sees them.
 */
namespace Orvanta.TimedJobs;

public sealed class TimedJobsSystem(ITimedJobModelFactory modelFactory, ITimedJobControllerFactory controllerFactory) : ITimedJobsSystem
{
    static readonly TimedJobSpeedFactorDefaultService NormalSpeed = new();

    readonly List<TimedJobController> jobs = [];
    int lastGeneratedId;

    public IReadOnlyList<TimedJobController> CurrentJobs => jobs;

    public void Initialize() { }

    /// <summary>
    /// The counter isn't set back, so later jobs go on with higher ids.
    /// </summary>
    public void Dispose() => jobs.Clear();

    /// <summary>A job that is created by the end of another one has its first frame in the next pass.</summary>
    public void Tick(float deltaTime)
    {
        var count = jobs.Count;
        // The second bound matters when a listener removes jobs during the pass and the list
        // becomes shorter than count.
        for (var i = 0; i < count && i < jobs.Count; i++)
            jobs[i].Tick(deltaTime);
        jobs.RemoveAll(job => job.IsFinished);
    }

    public TimedJobController Create(float duration, ITimedJobEffect[] effects, ITimedJobEventsListener listener) =>
        CreateWithSpeedFactor(duration, effects, NormalSpeed, listener);

    public TimedJobController CreateWithSpeedFactor(
        float duration, ITimedJobEffect[] effects, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener)
    {
        // Only this raises the counter. GenerateUniqueId by itself gives the same number until the
        // next job is created.
        lastGeneratedId = GenerateUniqueId();
        var job = controllerFactory.Create(modelFactory.Create(lastGeneratedId, duration, effects), speedFactorService, listener);
        jobs.Add(job);
        return job;
    }

    /// <summary>The id of the next job. None ever comes again.</summary>
    public int GenerateUniqueId() => lastGeneratedId + 1;

    /// <summary>
    /// The job isn't finished by this, so its listener hears nothing.
    /// </summary>
    public void Remove(int id) => jobs.RemoveAll(job => job.model.id == id);

    public TimedJobController? Find(int id) => jobs.Find(job => job.model.id == id);

    public List<TimedJobController> Find(Predicate<TimedJobController> filter) => jobs.FindAll(filter);
}
