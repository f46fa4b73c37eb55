using System.Collections;

namespace Orvanta.Core;

/// <summary>
/// One step of a longer procedure, such as the start of the game: log in, load the save, open the city. It begins by itself
/// once the steps it depends on are done.
/// </summary>
/// <remarks>Stopping a task stops every routine on its scene object, so each task has an object of its own.</remarks>
public class Task : Component
{
    float startTime;

    /// <summary>What must be completed before this task starts.</summary>
    public Task[] dependencies { get; set; } = [];

    /// <summary>The manager that started the task last.</summary>
    public TaskManager? TaskManager { get; set; }

    /// <summary>The procedure counts as done only when all its boot tasks are.</summary>
    public bool isBoot { get; set; }

    /// <summary>The next start completes the task without doing its work.</summary>
    public bool dontRunAgain { get; set; }

    public bool IsCompleted { get; private set; }

    /// <summary>0, or 1 once the task is completed.</summary>
    public float Progress { get; set; }

    /// <summary>How much the task counts in the progress of its procedure.</summary>
    public float MaxProgress { get; set; } = 1;

    [Inject]
    protected TaskManagerSettings Settings { get; private set; } = new();

    float RealTime => (float)Engine.Time.RealTimeSinceStart;

    public bool HasDependency(Task task) => dependencies.Contains(task);

    public bool AddDependency(Task task)
    {
        if (HasDependency(task))
        {
            Engine.Log.Warning($"#Tasks Editor# Task {this} already depends on {task}. Ignoring dependency addition");
            return false;
        }
        dependencies = [.. dependencies, task];
        Engine.Log.Info($"#Tasks# Task {this} now depends on {task}");
        return true;
    }

    public bool RemoveDependency(Task task)
    {
        if (!HasDependency(task))
        {
            Engine.Log.Warning($"#Tasks Editor# Task {this} does not depend on {task}. Ignoring remove.");
            return false;
        }
        dependencies = [.. dependencies.Where(each => each != task)];
        Engine.Log.Info($"#Tasks# Task {this} no longer depends on {task}");
        return true;
    }

    /// <summary>Starts over: from here on the task waits for what it depends on, which may be done already.</summary>
    public void WaitDependencies()
    {
        Log($"Task {this} is now waiting for its dependencies to complete.");
        StopTask();
        StartRoutine(StartWhenReady());
    }

    public void StopTask()
    {
        IsCompleted = false;
        Progress = 0;
        StopRoutines();
        DoStop();
    }

    public override string ToString() => Object.Name;

    public virtual void Complete()
    {
        IsCompleted = true;
        Progress = 1;
        Log($"{this} completed. Start: {startTime} Duration:{RealTime - startTime} IsBoot: {isBoot} "
            + $"Total duration: {RealTime - TaskManager?.startTime}");
    }

    /// <summary>The task's work. An override calls <see cref="Complete"/> when it is done, now or later.</summary>
    protected virtual void DoStart() => Complete();

    protected virtual void DoStop() { }

    /// <summary>Does the task's work as a routine. An exception in it fails the task, as one in <see cref="DoStart"/> does.</summary>
    protected void Run(IEnumerator work) => StartRoutine(Watch(work));

    /// <summary>Does the task's work asynchronously. An exception in it fails the task.</summary>
    protected void Run(Func<System.Threading.Tasks.Task> work) => _ = Watch(work);

    IEnumerator Watch(IEnumerator work)
    {
        var routine = StartRoutine(work);
        yield return routine;
        if (routine.HasFailed && !IsCompleted)
            OnFailed();
    }

    async System.Threading.Tasks.Task Watch(Func<System.Threading.Tasks.Task> work)
    {
        var log = Engine.Log;
        try
        {
            await work();
        }
        catch (Exception error)
        {
            log.Exception(error);
            if (IsAlive)
                OnFailed();
        }
    }

    /// <summary>The player is never left waiting: either somebody tells them, or the procedure goes on without this task's work.</summary>
    void OnFailed()
    {
        if (Engine.Scenes.Find<IStartFailureListener>() is { } listener)
            listener.OnStartFailed();
        else
            Complete();
    }

    IEnumerator StartWhenReady()
    {
        if (!HaveDependenciesCompleted())
        {
            var interval = Wait.Seconds(Settings.checkCompletedTaskInterval);
            Log($"Task {this} can't start because some dependencies have not completed.");
            do
                yield return interval;
            while (!HaveDependenciesCompleted());
        }
        Log($"Dependencies for task {this} have completed and now can start.");
        startTime = RealTime;
        TryStart();
    }

    bool HaveDependenciesCompleted()
    {
        foreach (var dependency in dependencies)
        {
            if (!dependency.IsAlive || dependency.IsCompleted)
                continue;
            // Asked in every frame while the welcome is open: the line is put together only for a log that wants it.
            if (Settings.enableTaskLogs)
                Log($"Task {dependency} has not yet finished, and is a dependency for task {this}");
            return false;
        }
        return true;
    }

    void TryStart()
    {
        Log($"{this} started at {startTime}");
        try
        {
            if (dontRunAgain)
                Complete();
            else
                DoStart();
        }
        catch (Exception error)
        {
            Engine.Log.Exception(error);
            OnFailed();
        }
    }

    void Log(string line)
    {
        if (Settings.enableTaskLogs)
            Engine.Log.Info("#Tasks# " + line);
    }
}
