using System.Collections;

namespace Orvanta.Core;

/// <summary>Runs the start-up procedure again; it goes on by itself.</summary>
public sealed class TaskStartKernel : Task
{
    [Inject]
    Kernel Kernel { get; set; } = null!;

    protected override void DoStart()
    {
        Kernel.StartTasks();
        Complete();
    }
}

/// <summary>Stops the start-up procedure, and those of the scene that the game is in.</summary>
public sealed class TaskStopKernel : Task
{
    [Inject]
    Kernel Kernel { get; set; } = null!;

    protected override void DoStart()
    {
        Kernel.StopTasks();
        Complete();
    }
}

/// <summary>Lets some game time pass.</summary>
public sealed class TaskWait : Task
{
    public float secondsToWait { get; init; }

    protected override void DoStart() => StartRoutine(WaitAndComplete());

    IEnumerator WaitAndComplete()
    {
        var end = Engine.Time.Now + secondsToWait;
        do
            yield return null;
        while (Engine.Time.Now < end);
        Complete();
    }
}
