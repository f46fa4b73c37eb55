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
        // It is listed before its first step, so that the step itself can stop all routines of its owner.
        running.Add(routine);
        routine.Advance(time, log);
        return routine;
    }

    public void StopAll(SceneObject owner)
    {
        foreach (var routine in running)
            if (routine.Owner == owner)
                routine.Stop();
    }

    internal void Update()
    {
        Advance(static (routine, time) => routine.WaitsFor != Wait.EndOfFrame && routine.WaitsFor?.IsOver(time) != false);
        // A routine waiting for one that has just ended continues in the same frame.
        while (running.Exists(WaitedForEnded))
            Advance(static (routine, _) => WaitedForEnded(routine));
    }

    internal void EndFrame() => Advance(static (routine, _) => routine.WaitsFor == Wait.EndOfFrame);

    static bool WaitedForEnded(Routine routine) => routine.WaitsFor is Routine { IsDone: true };

    /// <summary>Routines started during this pass have already run their first step.</summary>
    void Advance(Func<Routine, GameTime, bool> isReady)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (!running[i].IsDone && isReady(running[i], time))
                running[i].Advance(time, log);
        running.RemoveAll(static routine => routine.IsDone);
    }
}
