namespace Orvanta.Core;

public sealed class TaskManagerSettings
{
    /// <summary>Seconds between two polls of a task's dependencies.</summary>
    public float checkCompletedTaskInterval { get; init; } = 0.016f;

    /// <summary>Writes to the engine's log what every task waits for and how long it took.</summary>
    public bool enableTaskLogs { get; init; }
}
