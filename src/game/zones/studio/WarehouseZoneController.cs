using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Where the props are kept, and those who build sets from them.</summary>
public sealed class WarehouseZoneController(KinetraZoneModel model) : KinetraZoneController(model)
{
    /// <summary>Somebody without a film, of the warehouse itself or of the workplaces in it.</summary>
    public WarehouseEmployeeController? GetFreeWarehouseEmployee() => Hierarchy.FindAll<KinetraZoneController>().Prepend(this)
        .SelectMany(place => place.Employees.EmployeesHired).OfType<WarehouseEmployeeController>()
        .FirstOrDefault(employee => employee.AssignedFilm == FilmModel.NoFilm);
}
