using System.Collections;

namespace Orvanta.Core;

/// <summary>Owns a scene's two task graphs: one for entering it and one for leaving it.</summary>
public sealed class SceneController : Component
{
    public TaskManager? enterTasks { get; init; }

    public TaskManager? exitTasks { get; init; }

    public void Enter() => Start(enterTasks);

    public void Exit() => Start(exitTasks);

    /// <summary>Enters the scene; the routine ends with the last boot task, or when the procedure is stopped.</summary>
    public IEnumerator EnterAndWait() => StartAndWait(enterTasks);

    public IEnumerator ExitAndWait() => StartAndWait(exitTasks);

    public void StopTasks()
    {
        enterTasks?.StopTasks();
        exitTasks?.StopTasks();
    }

    void Start(TaskManager? tasks)
    {
        StopTasks();
        tasks?.StartTasks();
    }

    IEnumerator StartAndWait(TaskManager? tasks)
    {
        Start(tasks);
        while (tasks is { IsBooting: true })
            yield return null;
    }
}
