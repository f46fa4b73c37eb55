using System.Collections.Concurrent;

namespace Orvanta.Engine;

/// <summary>The synchronization context that runs continuations on the game's thread, once a frame.</summary>
public sealed class MainThread(EngineLog log) : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> waiting = new();

    public override void Post(SendOrPostCallback d, object? state) => waiting.Enqueue((d, state));

    public void Post(Action action) => Post(static state => ((Action)state!)(), action);

    /// <summary>Runs an action under this context: what it awaits continues in later frames.</summary>
    public void Run(Action action)
    {
        var outer = Current;
        SetSynchronizationContext(this);
        try
        {
            action();
        }
        finally
        {
            SetSynchronizationContext(outer);
        }
    }

    /// <summary>Runs the queued callbacks; those posted meanwhile wait for the next frame.</summary>
    internal void Update()
    {
        for (var left = waiting.Count; left > 0 && waiting.TryDequeue(out var next); left--)
        {
            try
            {
                next.Callback(next.State);
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }
}
