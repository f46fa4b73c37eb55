/*
 * Passes the progress of an employee's timed job on to one outside listener, after the base class
 * has handled each event itself. One listener is kept at a time: setting another replaces it, and
 * null ends the reports.
 */
using Orvanta.People;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>The piece of work that an employee has in hand, for somebody who waits for it.</summary>
public sealed class EmployeeTimedJobSubController(EmployeeController employee, Tweens tweens)
    : PeopleTimedJobSubController(employee, tweens)
{
    ITimedJobEventsListener? externalListener;

    public void SetExternalListener(ITimedJobEventsListener? listener) => externalListener = listener;

    public override void Dispose()
    {
        // Let go before the base is disposed, so events raised during disposal no longer reach the
        // listener.
        externalListener = null;
        base.Dispose();
    }

    public override void OnJobStarted(TimedJobController job)
    {
        base.OnJobStarted(job);
        externalListener?.OnJobStarted(job);
    }

    public override void OnJobProgress(TimedJobController job)
    {
        base.OnJobProgress(job);
        // Progress and finish are passed on only while the job has a view; the start is passed on
        // regardless.
        if (job.view is not null)
            externalListener?.OnJobProgress(job);
    }

    public override void OnJobFinished(TimedJobController job)
    {
        base.OnJobFinished(job);
        if (job.view is not null)
            externalListener?.OnJobFinished(job);
    }
}
