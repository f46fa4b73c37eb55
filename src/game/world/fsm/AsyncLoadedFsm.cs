namespace Orvanta.StateMachines;

/// <summary>A tree that grows: a child machine is made from its template when it is needed for the first time.</summary>
public class AsyncLoadedFsm(StateMachineGraph graph) : FsmComponent<AsyncLoadedFsm>(graph)
{
    SubFSMLoader? loader;

    /// <summary>Where the templates of the child machines are.</summary>
    public string folderPath { get; init; } = "";

    /// <summary>How the names of those templates begin.</summary>
    public string prefix { get; init; } = "";

    /// <summary>Whom the machines drive.</summary>
    protected object? controller { get; private set; }

    public override void Initialize()
    {
        loader = new SubFSMLoader(folderPath, prefix, Object);
        base.Initialize();
    }

    public override void SetReferences(object controller) => this.controller = controller;

    /// <summary>Hands the work to a child machine. This one stays enabled, and goes on when the child has been disabled.</summary>
    public void EnableSubFsm(string subFsmName)
    {
        if (loader?.Load(subFsmName) is not { } instance)
            return;
        if (!Children.Contains(instance))
            Children.Add(instance);
        if (controller is not null)
            instance.SetReferences(controller);
        instance.Object.IsActive = true;
        instance.Enable();
    }
}
