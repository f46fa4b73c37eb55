/*
 * Runs a routine on the owner component, waits for it in a second routine and then calls the
 * follow-ups, unless the work failed.
 */
using System.Collections;

namespace Orvanta.Core;

/// <summary>Work that takes several frames. It reports a failure through the callback that it is given.</summary>
public sealed class CoroutineMicroTask(
    Component owner, Func<Action<Exception>, IEnumerator> taskToRun, Action<Exception> taskOnError)
    : MicroTask(() => { }, taskOnError)
{
    Action? followUp;
    bool hasFailed;

    // Kept apart from the base class's work, which would run before the routine has ended.
    public override Promise Then(Action thenAction)
    {
        followUp += thenAction;
        return this;
    }

    protected override void SafeExecution()
    {
        if (owner.IsActiveAndEnabled)
            owner.StartRoutine(RunAndFollow());
        else
            Fail(new InvalidOperationException("The work needs an active component."));
    }

    void Fail(Exception error)
    {
        hasFailed = true;
        OnError?.Invoke(error);
    }

    IEnumerator RunAndFollow()
    {
        var work = owner.StartRoutine(taskToRun(Fail));
        yield return work;
        // A failure counts whether the work reported it through Fail or the routine itself
        // recorded it.
        if (!hasFailed && !work.HasFailed)
            followUp?.Invoke();
        Dispose();
    }
}
