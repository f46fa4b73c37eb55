/*
 * Hires and fires employees and keeps the list of those hired. Hiring spawns the person, takes the
 * money if asked, records the employee by model id and then tells the listener; firing removes,
 * despawns and tells. Costs come from the static model of the employee's kind.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Employees;

public sealed class EmployeesSystem(
    ICurrencyService currency, IEmployeesSpawnService spawnService, IEmployeesEventsListener listener,
    IEmployeesHiringBonusService hiringBonus, IPeopleStaticModelsService templates) : IEmployeesSystem
{
    /// <summary>
    /// Keeps the order of hiring, which Find and Dispose follow.
    /// </summary>
    readonly OrderedDictionary<int, EmployeeController> employees = [];

    public IReadOnlyDictionary<int, EmployeeController> Employees => employees;

    public void Initialize() => employees.Clear();

    public void Dispose()
    {
        // Despawn must not change this dictionary, since it is being walked through; it is emptied
        // afterwards. The listener is not told.
        foreach (var employee in employees.Values)
            spawnService.Despawn(employee);
        employees.Clear();
    }

    public List<T> Find<T>(Predicate<T> filter) where T : EmployeeController =>
        [.. employees.Values.OfType<T>().Where(employee => filter(employee))];

    public EmployeeController? Hire(int employeeIndex, eKinetraPeopleType type, bool spendHiringCost)
    {
        // Spawning comes before paying, so a failed spawn costs nothing and leaves no entry.
        if (type == eKinetraPeopleType.UNKNOWN || spawnService.Spawn(type) is not { } employee)
            return null;
        if (spendHiringCost)
            currency.SpendMoney(GetHiringCost(employeeIndex, type), KinetraCurrencyConstants.EMPLOYEE_TYPE, eCurrencyConcept.HIRE);
        employees[employee.model.id] = employee;
        listener.OnEmployeeHired(employee);
        return employee;
    }

    public void Fire(EmployeeController? employeeToFire)
    {
        if (employeeToFire is null)
            return;
        employees.Remove(employeeToFire.model.id);
        spawnService.Despawn(employeeToFire);
        listener.OnEmployeeFired(employeeToFire);
    }

    /// <summary>
    /// A kind without a static model counts as having an empty price list. The bonus is a factor: a
    /// price of 200 stays 200 at 1 and would be 100 at 0.5.
    /// </summary>
    public float GetHiringCost(int employeeIndex, eKinetraPeopleType type) =>
        (FindTemplate(type)?.hireCost ?? []).AtOrNearest(employeeIndex) * hiringBonus.GetEmployeeHiringBonus(type);

    public float GetWageCost(int employeeIndex, eKinetraPeopleType type) =>
        (FindTemplate(type)?.wageCost ?? []).AtOrNearest(employeeIndex);

    KinetraPeopleStaticModel? FindTemplate(eKinetraPeopleType type) =>
        templates.FindPeopleStaticModel(type.ToStaticModelID()) as KinetraPeopleStaticModel;
}
