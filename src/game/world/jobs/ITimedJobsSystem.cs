namespace Orvanta.TimedJobs;

/// <summary>All work under way in the studio that only takes its time.</summary>
public interface ITimedJobsSystem
{
    void Initialize();

    void Dispose();

    IReadOnlyList<TimedJobController> CurrentJobs { get; }

    void Tick(float deltaTime);

    /// <summary>A job that still has to be started.</summary>
    TimedJobController Create(float duration, ITimedJobEffect[] effects, ITimedJobEventsListener listener);

    TimedJobController CreateWithSpeedFactor(
        float duration, ITimedJobEffect[] effects, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener);

    TimedJobController? Find(int id);

    List<TimedJobController> Find(Predicate<TimedJobController> filter);
}

public interface ITimedJobEventsListener
{
    void OnJobStarted(TimedJobController job);

    void OnJobProgress(TimedJobController job);

    void OnJobFinished(TimedJobController job);
}

/// <summary>Something that a job does to the world while it runs.</summary>
public interface ITimedJobEffect
{
    void MergeEffect(ITimedJobEffect effect);

    void Start();

    void Apply(float progress);

    void Finish();
}

public interface ITimedJobSpeedFactorService
{
    float GetSpeedFactor();
}

public sealed class TimedJobSpeedFactorDefaultService : ITimedJobSpeedFactorService
{
    public float GetSpeedFactor() => 1;
}
