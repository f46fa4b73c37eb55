using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>The studio's personnel office.</summary>
public interface IEmployeesSystem
{
    /// <summary>By their ids as people.</summary>
    IReadOnlyDictionary<int, EmployeeController> Employees { get; }

    void Initialize();

    void Dispose();

    List<T> Find<T>(Predicate<T> filter) where T : EmployeeController;

    /// <summary>Hires somebody, who is then to be spawned in the world. Ask first whether the price can be paid.</summary>
    /// <param name="employeeIndex">How many of that kind are at work in the building already.</param>
    EmployeeController? Hire(int employeeIndex, eKinetraPeopleType type, bool spendHiringCost);

    void Fire(EmployeeController? employeeToFire);

    float GetHiringCost(int employeeIndex, eKinetraPeopleType type);

    float GetWageCost(int employeeIndex, eKinetraPeopleType type);
}

public interface IEmployeesEventsListener
{
    void OnEmployeeHired(EmployeeController employee);

    void OnEmployeeFired(EmployeeController employee);
}

public interface IEmployeesSpawnService
{
    EmployeeController? Spawn(eKinetraPeopleType type);

    void Despawn(EmployeeController employee);
}
