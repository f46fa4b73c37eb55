/*
 * Runs routines on this component itself, so StopAllTasks ends only its own, while StopTask acts
 * through the handle.
 */
using System.Collections;

namespace Orvanta.Core;

public sealed class TaskService : Component, ITaskService
{
    public Routine StartTask(IEnumerator routine) => StartRoutine(routine);

    public Wait StartAndWait(IEnumerator routine) => StartRoutine(routine);

    public void StopTask(Routine handle) => handle.Stop();

    public void StopAllTasks() => StopRoutines();
}
