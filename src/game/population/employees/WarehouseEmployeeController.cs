/*
 * Gives a warehouse employee a film to work for and a timed job that advances with each tick. The
 * film id lives in the model, where the state machine's actions read and clear it.
 */
namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Keeps the props, and builds the sets of films.</summary>
public sealed class WarehouseEmployeeController(WarehouseEmployeeModel model) : EmployeeController(model)
{
    public WarehouseEmployeeModel WarehouseEmployeeModel { get; } = model;

    public int AssignedFilm
    {
        get => WarehouseEmployeeModel.assignedFilm;
        set => WarehouseEmployeeModel.assignedFilm = value;
    }

    /// <summary>
    /// Null until InitializeInternal has run, so neither ticking nor disposing may come before it.
    /// </summary>
    public EmployeeTimedJobSubController EmployeeTimedJob { get; private set; } = null!;

    [Inject]
    Tweens Tweens { get; set; } = null!;

    protected override void TickInternal(float deltaTime) => EmployeeTimedJob.Tick(deltaTime);

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Created here and not in the constructor, because Tweens is injected as a property and is
        // not there yet at construction.
        EmployeeTimedJob = new EmployeeTimedJobSubController(this, Tweens);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        EmployeeTimedJob.Dispose();
    }
}
