namespace Orvanta.Core;

/// <summary>Starts a task graph and tells when it is done.</summary>
public interface ITaskManager
{
    bool bootCompleted { get; }

    void StartTasks();

    void StopTasks();

    float GetBootProgress();
}
