namespace Orvanta.Core;

/// <summary>
/// A task graph written as a list of steps. The tasks of a step run concurrently, and depend on those of the step before.
/// </summary>
public sealed class TaskGraph : SceneObject
{
    Task[] latest = [];

    public TaskGraph(string name) : base(name) => Add(Manager = new TaskManager { taskContainer = this });

    public TaskManager Manager { get; }

    /// <summary>Adds a boot step: the graph is done only when these are.</summary>
    public TaskGraph Boot(params Task[] tasks)
    {
        foreach (var task in tasks)
            task.isBoot = true;
        return Then(tasks);
    }

    /// <summary>Adds a step that the graph's caller doesn't wait for, for example because it waits for the player.</summary>
    public TaskGraph Then(params Task[] tasks)
    {
        foreach (var task in tasks)
        {
            task.dependencies = latest;
            Add(new SceneObject(task.GetType().Name) { task });
        }
        latest = tasks;
        return this;
    }
}
