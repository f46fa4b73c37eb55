using System.Collections;
using Orvanta.Core.Server;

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

/// <summary>Aborts all server calls and downloads, so that no callback of the old game runs in the new one.</summary>
public sealed class TaskStopWebCallEngine : Task
{
    [Inject]
    IWebCallEngine WebEngine { get; set; } = null!;

    [Inject]
    IGenericDownloader Downloader { get; set; } = null!;

    protected override void DoStart()
    {
        WebEngine.Stop();
        Downloader.StopEngine();
        Complete();
    }
}

/// <summary>Starts the whole game anew.</summary>
public sealed class TaskRestart : Task
{
    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    protected override void DoStart()
    {
        RestartManager.Restart();
        Complete();
    }
}

/// <summary>Turns on the inactivity check.</summary>
public sealed class TaskEnableInactivityCheck : Task
{
    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    protected override void DoStart()
    {
        RestartManager.isInactivityCheckDisabled = false;
        Complete();
    }
}

/// <summary>Lets some game time pass, and a frame at least.</summary>
public sealed class TaskWait : Task
{
    public float secondsToWait { get; init; }

    protected override void DoStart() => Run(WaitAndComplete());

    IEnumerator WaitAndComplete()
    {
        var end = Engine.Time.Now + secondsToWait;
        do
            yield return null;
        while (Engine.Time.Now < end);
        Complete();
    }
}
