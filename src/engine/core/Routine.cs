using System.Collections;

namespace Orvanta.Engine;

/// <summary>A coroutine that advances frame by frame. Another routine can yield it to wait for its end.</summary>
public sealed class Routine : Wait
{
    readonly IEnumerator steps;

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

    public void Stop() => IsDone = true;

    internal override bool IsOver(GameTime time) => IsDone;

    /// <summary>Runs on until the routine has to wait. An error ends this routine only.</summary>
    internal void Advance(GameTime time, EngineLog log)
    {
        try
        {
            do
            {
                if (!steps.MoveNext())
                {
                    IsDone = true;
                    return;
                }
                WaitsFor = steps.Current switch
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
            IsDone = HasFailed = true;
            log.Exception(error);
        }
    }
}
