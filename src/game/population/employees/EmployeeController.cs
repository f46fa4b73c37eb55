/*
 * Adapts the general controller of people to employees, mainly in how a look is chosen. Employees
 * of type RESOURCE_EMPLOYEE get their prefabs by the film resource they produce, and the others
 * fall back on the base class. InitializeInternal also creates the wage part, which refers back to
 * its employee.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Somebody who works in one of the studio's buildings.</summary>
public class EmployeeController(EmployeeModel model) : KinetraPeopleController(model)
{
    public EmployeeModel EmployeeModel { get; } = model;

    public EmployeeView? EmployeeView => BaseView as EmployeeView;

    /// <summary>
    /// Null until InitializeInternal has run, despite the type, so it must not be read earlier.
    /// </summary>
    public PeopleWageSubController Wage { get; private set; } = null!;

    bool IsResourceEmployee => EmployeeModel.PeopleType == eKinetraPeopleType.RESOURCE_EMPLOYEE;

    [Inject]
    Func<EmployeeController, PeopleWageSubController> CreateWage { get; set; } = null!;

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Made through a factory because the wage part needs this very employee as its argument.
        Wage = CreateWage(this);
    }

    protected override void InitializePrefabloader()
    {
        // The loader and GenerateRandomVisual have to branch alike, since the suffix chosen there
        // is one of the resource's own prefabs.
        if (IsResourceEmployee)
            EmployeeView?.InitializePrefabLoaderForResource(EmployeeModel.FilmResource.ToString());
        else
            base.InitializePrefabloader();
    }

    protected override int GenerateRandomVisual()
    {
        // Only RandomVisual, -1, asks for a draw. Another number is returned as it is, including
        // 0, which VisualId holds until SetVisualId is called.
        if (EmployeeModel.VisualId != EmployeeModel.RandomVisual)
            return EmployeeModel.VisualId;
        return IsResourceEmployee
            ? VisualPrefabs.SelectRandomPrefabSuffixByResource(EmployeeModel.PeopleType, EmployeeModel.FilmResource.ToString())
            : base.GenerateRandomVisual();
    }
}

/// <summary>What an employee earns; for now everybody earns the same.</summary>
public sealed class PeopleWageSubController(EmployeeController employee)
{
    public EmployeeController Employee { get; } = employee;

    /// <summary>
    /// A factor of 1 leaves a wage unchanged when multiplied by it.
    /// </summary>
    public float GetWageBonus() => 1;
}
