namespace Orvanta.TimedJobs;

public sealed class TimedJobsSystem(
    Func<TimedJobModel, ITimedJobSpeedFactorService, ITimedJobEventsListener, TimedJobController> createController) : ITimedJobsSystem
{
    static readonly TimedJobSpeedFactorDefaultService NormalSpeed = new();

    readonly List<TimedJobController> jobs = [];
    int lastGeneratedId;

    public IReadOnlyList<TimedJobController> CurrentJobs => jobs;

    public void Initialize() { }

    public void Dispose() => jobs.Clear();

    /// <summary>A job that is created by the end of another one has its first frame in the next pass.</summary>
    public void Tick(float deltaTime)
    {
        var count = jobs.Count;
        for (var i = 0; i < count && i < jobs.Count; i++)
            jobs[i].Tick(deltaTime);
        jobs.RemoveAll(job => job.IsFinished);
    }

    public TimedJobController Create(float duration, ITimedJobEffect[] effects, ITimedJobEventsListener listener) =>
        CreateWithSpeedFactor(duration, effects, NormalSpeed, listener);

    public TimedJobController CreateWithSpeedFactor(
        float duration, ITimedJobEffect[] effects, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener)
    {
        var job = createController(new TimedJobModel(++lastGeneratedId, duration, effects), speedFactorService, listener);
        jobs.Add(job);
        return job;
    }

    public void Remove(int id) => jobs.RemoveAll(job => job.model.id == id);

    public TimedJobController? Find(int id) => jobs.Find(job => job.model.id == id);

    public List<TimedJobController> Find(Predicate<TimedJobController> filter) => jobs.FindAll(filter);
}
