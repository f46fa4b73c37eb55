using System.Collections;

namespace Orvanta.Engine;

/// <summary>A coroutine that advances frame by frame. Another routine can yield it to wait for its end.</summary>
public sealed class Routine : Wait
{
    IEnumerator? steps;

    internal Routine(IEnumerator steps, SceneObject? owner)
    {
        this.steps = steps;
        Owner = owner;
    }

    /// <summary>It has run to its end, failed, or was stopped.</summary>
    public bool IsDone { get; private set; }

    /// <summary>It ended with an exception, which was logged.</summary>
    public bool HasFailed { get; private set; }

    internal SceneObject? Owner { get; }

    internal Wait? WaitsFor { get; private set; }

    /// <summary>Whoever keeps the routine keeps nothing of what it worked with.</summary>
    public void Stop() => (IsDone, steps, WaitsFor) = (true, null, null);

    internal override bool IsOver(GameTime time) => IsDone;

    /// <summary>Runs on until the routine has to wait. An error ends this routine only.</summary>
    internal void Advance(GameTime time, EngineLog log)
    {
        // A routine may stop itself in the middle of a step.
        var running = steps!;
        try
        {
            do
            {
                if (!running.MoveNext())
                {
                    Stop();
                    return;
                }
                WaitsFor = running.Current switch
                {
                    null => null,
                    Wait wait => wait,
                    var other => throw new InvalidOperationException($"A routine can't wait for a {other.GetType().Name}."),
                };
            }
            while (!IsDone && WaitsFor is not null && WaitsFor != EndOfFrame && WaitsFor.IsOver(time));
        }
        catch (Exception error)
        {
            HasFailed = true;
            Stop();
            log.Exception(error);
        }
    }
}
