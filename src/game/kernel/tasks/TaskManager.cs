using System.Collections;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Runs one task graph: it starts all tasks at once, each waits for its dependencies, and it ends with the boot tasks.</summary>
public class TaskManager : Component, ITaskManager
{
    /// <summary>When set, the procedure is every active task on this object and below it.</summary>
    public SceneObject? taskContainer { get; init; }

    /// <summary>List them in the order of their dependencies: a task may start before those behind it are reset.</summary>
    public Task[] tasks { get; set; } = [];

    public float startTime { get; private set; }

    public bool bootCompleted { get; private set; }

    /// <summary>Started, and neither through with its boot tasks nor stopped.</summary>
    public bool IsBooting { get; private set; }

    [Inject]
    IMessageBus Bus { get; set; } = null!;

    [Inject]
    TaskManagerSettings Settings { get; set; } = null!;

    float RealTime => (float)Engine.Time.RealTimeSinceStart;

    public void StartTasks()
    {
        bootCompleted = false;
        IsBooting = true;
        startTime = RealTime;
        Bus.Notify(new LoadingStartEvent(startTime));
        if (taskContainer is not null)
            tasks = [.. taskContainer.GetAllInChildren<Task>()];
        foreach (var task in tasks)
        {
            task.TaskManager = this;
            task.WaitDependencies();
        }
        StartRoutine(WatchBootTasks());
    }

    /// <summary>Whatever is done or under way is forgotten, until the next start.</summary>
    public void StopTasks()
    {
        IsBooting = false;
        StopRoutines();
        foreach (var task in tasks)
            task.StopTask();
    }

    public float GetBootProgress()
    {
        var boot = tasks.Where(task => task.isBoot);
        var progress = boot.Sum(task => task.Progress);
        return progress == 0 ? 0 : progress / boot.Sum(task => task.MaxProgress);
    }

    protected virtual void OnBootTasksCompleted() { }

    IEnumerator WatchBootTasks()
    {
        var interval = Wait.Seconds(Settings.checkCompletedTaskInterval);
        do
            yield return interval;
        while (tasks.Any(task => task is { isBoot: true, IsCompleted: false }));

        bootCompleted = true;
        IsBooting = false;
        Bus.Notify(new LoadingEndEvent(RealTime, RealTime - startTime, Engine.Scenes.Active?.Name ?? ""));
        OnBootTasksCompleted();
    }
}
