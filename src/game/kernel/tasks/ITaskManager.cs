namespace Orvanta.Core;

/// <summary>A procedure made of tasks, as those see it who start it and wait for its end.</summary>
public interface ITaskManager
{
    bool bootCompleted { get; }

    void StartTasks();

    void StopTasks();

    float GetBootProgress();
}
