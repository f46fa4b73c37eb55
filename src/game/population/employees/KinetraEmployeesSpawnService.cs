/*
 * Spawns an employee through the people system under a newly generated id, which later serves to
 * despawn them; a person of another class yields null.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Employees;

public sealed class KinetraEmployeesSpawnService(IPeopleSystem people) : IEmployeesSpawnService
{
    public EmployeeController? Spawn(eKinetraPeopleType type) =>
        people.Spawn(people.GenerateUniqueId(), type.ToStaticModelID()) as EmployeeController;

    public void Despawn(EmployeeController employee) => people.Despawn(employee.model.id);
}
