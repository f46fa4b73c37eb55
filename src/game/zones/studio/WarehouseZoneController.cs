using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Where the props are kept, and those who build sets from them.</summary>
public sealed class WarehouseZoneController(KinetraZoneModel model) : KinetraZoneController(model)
{
    public WarehouseEmployeeController? GetFreeWarehouseEmployee() => Employees.EmployeesHired.OfType<WarehouseEmployeeController>()
        .FirstOrDefault(employee => employee.AssignedFilm == FilmModel.NoFilm);
}
