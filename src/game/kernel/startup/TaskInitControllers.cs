namespace Orvanta.Core;

/// <summary>Makes the views that are kept ready by their type, once.</summary>
public sealed class TaskInitControllers : Task
{
    [Inject]
    PooledByTypeController PooledByTypeController { get; set; } = null!;

    protected override void DoStart()
    {
        dontRunAgain = true;
        PooledByTypeController.Initialize();
        Complete();
    }
}
