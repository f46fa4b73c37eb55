using System.Collections;

namespace Orvanta.Engine;

/// <summary>Runs the routines: each takes its first step at once, and the next ones frame by frame.</summary>
public sealed class Routines
{
    readonly List<Routine> running = [];
    readonly GameTime time;
    readonly EngineLog log;

    internal Routines(GameTime time, EngineLog log)
    {
        this.time = time;
        this.log = log;
    }

    /// <summary>Starts a routine. With an owner, it ends when that object is switched off or destroyed.</summary>
    public Routine Start(IEnumerator steps, SceneObject? owner = null)
    {
        var routine = new Routine(steps, owner);
        if (owner is { IsLive: false })
        {
            log.Error($"A routine can't start on {owner.Name}, because it is not active.");
            routine.Stop();
            return routine;
        }
        routine.Advance(time, log);
        if (!routine.IsDone)
            running.Add(routine);
        return routine;
    }

    public void StopAll(SceneObject owner)
    {
        foreach (var routine in running)
            if (routine.Owner == owner)
                routine.Stop();
    }

    internal void Update() => Advance(routine => routine.WaitsFor != Wait.EndOfFrame && routine.WaitsFor?.IsOver(time) != false);

    internal void EndFrame() => Advance(routine => routine.WaitsFor == Wait.EndOfFrame);

    void Advance(Predicate<Routine> isReady)
    {
        // Those started during this pass have taken their step already; one that waits for another goes on in the same frame.
        var count = running.Count;
        for (var i = count - 1; i >= 0; i--)
            AdvanceOne(running[i], isReady);
        running.RemoveAll(routine => routine.IsDone);
    }

    void AdvanceOne(Routine routine, Predicate<Routine> isReady)
    {
        if (!routine.IsDone && isReady(routine))
            routine.Advance(time, log);
    }
}
