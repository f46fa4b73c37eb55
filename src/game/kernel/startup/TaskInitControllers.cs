namespace Orvanta.Core;

/// <summary>Fills the view pools that are kept by type, once.</summary>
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
