namespace Orvanta.TimedJobs;

public interface ITimedJobModelFactory
{
    TimedJobModel Create(int id, float duration, ITimedJobEffect[] effects);
}

public interface ITimedJobControllerFactory
{
    TimedJobController Create(TimedJobModel model, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener);
}

public sealed class TimedJobModelDefaultFactory(Func<int, float, ITimedJobEffect[], TimedJobModel> create) : ITimedJobModelFactory
{
    public TimedJobModel Create(int id, float duration, ITimedJobEffect[] effects) => create(id, duration, effects);
}

public sealed class TimedJobControllerDefaultFactory(
    Func<TimedJobModel, ITimedJobSpeedFactorService, ITimedJobEventsListener, TimedJobController> create) : ITimedJobControllerFactory
{
    public TimedJobController Create(
        TimedJobModel model, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener listener) =>
        create(model, speedFactorService, listener);
}
