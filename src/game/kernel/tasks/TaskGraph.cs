namespace Orvanta.Core;

/// <summary>
/// A procedure written down as its steps, first to last. The tasks of a step run side by side, and wait for those of the step before.
/// </summary>
public sealed class TaskGraph : SceneObject
{
    Task[] latest = [];

    public TaskGraph(string name) : base(name) => Add(Manager = new TaskManager { taskContainer = this });

    public TaskManager Manager { get; }

    /// <summary>A step without which the procedure isn't done.</summary>
    public TaskGraph Boot(params Task[] tasks)
    {
        foreach (var task in tasks)
            task.isBoot = true;
        return Then(tasks);
    }

    /// <summary>A step for which nobody outside the procedure waits, for example because it waits for the player.</summary>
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
