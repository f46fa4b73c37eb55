/*
 * Builds the three kinds of micro task and returns them unstarted, so that callers can chain Then
 * before Run.
 */
using System.Collections;

namespace Orvanta.Core;

/// <summary>Creates micro tasks. A failure without a handler is thrown as an exception.</summary>
public static class MicroTaskFactory
{
    public static Promise CreateMicroTask(Action taskToRun, Action<Exception>? taskOnError = null) =>
        new MicroTask(taskToRun, taskOnError ?? DefaultErrorAction);

    public static Promise CreateAsyncMicroTask(Action taskToRun, Action<Exception>? taskOnError = null) =>
        new AsyncMicroTask(taskToRun, taskOnError ?? DefaultErrorAction);

    public static Promise CreateCoroutineMicroTask(
        Component owner, Func<Action<Exception>, IEnumerator> taskToRun, Action<Exception>? taskOnError = null) =>
        new CoroutineMicroTask(owner, taskToRun, taskOnError ?? DefaultErrorAction);

    /// <summary>
    /// The cause is kept as the inner exception. From a synchronous task this reaches the caller of
    /// Run; an AsyncMicroTask logs it on its own thread.
    /// </summary>
    public static void DefaultErrorAction(Exception error) => throw new InvalidOperationException("task failed", error);
}
