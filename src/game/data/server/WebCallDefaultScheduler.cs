/*
 * Keeps waiting commands in two first-in, first-out queues, from which the engine draws one at a
 * time.
 */
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Server;

/// <summary>First come, first served; urgent commands before the others.</summary>
public sealed class WebCallDefaultScheduler : IWebCallScheduler
{
    readonly Queue<CallBase> urgent = new();
    readonly Queue<CallBase> normal = new();

    public void AddRequest(CallBase callToEnqueue) =>
        (callToEnqueue.priority == CallBase.ePriority.PRIORITY_URGENT ? urgent : normal).Enqueue(callToEnqueue);

    /// <summary>
    /// The normal queue is only asked once the urgent one is empty; null means that both are.
    /// </summary>
    public CallBase? GetNextCallToProcess() =>
        urgent.TryDequeue(out var next) || normal.TryDequeue(out next) ? next : null;

    public void Clear()
    {
        urgent.Clear();
        normal.Clear();
    }
}
