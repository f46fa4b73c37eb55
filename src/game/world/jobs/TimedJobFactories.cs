/*
 * Separates the making of jobs from the system that runs them: one factory makes the model, the
 * other the controller around it. The default ones call the constructors directly, and the
 * controller factory adds the views pool, so that callers needn't have one.
 */
namespace Orvanta.TimedJobs;

public interface ITimedJobModelFactory
{
    TimedJobModel Create(int id, float duration, ITimedJobEffect[] effects);
}

public interface ITimedJobControllerFactory
{
    TimedJobController Create(TimedJobModel model, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener);
}

public sealed class TimedJobModelDefaultFactory : ITimedJobModelFactory
{
    public TimedJobModel Create(int id, float duration, ITimedJobEffect[] effects) => new(id, duration, effects);
}

/// <remarks>Workplaces begin several jobs a second, and a resolve by the container leaves kilobytes of garbage.</remarks>
public sealed class TimedJobControllerDefaultFactory(ITimedJobViewsPool viewsPool) : ITimedJobControllerFactory
{
    public TimedJobController Create(
        TimedJobModel model, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener) =>
        new(model, speedFactorService, listener, viewsPool);
}
