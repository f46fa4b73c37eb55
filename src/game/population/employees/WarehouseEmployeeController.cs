namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Builds the sets of films, one at a time.</summary>
public sealed class WarehouseEmployeeController(EmployeeModel model) : EmployeeController(model)
{
    public const int NoFilm = -1;

    public int AssignedFilm { get; set; } = NoFilm;
}
