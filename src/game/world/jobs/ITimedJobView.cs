using System.Numerics;

namespace Orvanta.TimedJobs;

/// <summary>Shows in the world how far a job is.</summary>
public interface ITimedJobView
{
    Vector3 Position { get; set; }

    void ShowStart();

    void ShowProgress(float progress);

    void ShowFinish();
}

public interface ITimedJobViewsPool
{
    ITimedJobView Spawn();

    void Despawn(ITimedJobView view);
}

/// <summary>For jobs that nobody watches.</summary>
public sealed class TimedJobDefaultView : ITimedJobView
{
    public Vector3 Position { get; set; }

    public void ShowStart() { }

    public void ShowProgress(float progress) { }

    public void ShowFinish() { }
}
