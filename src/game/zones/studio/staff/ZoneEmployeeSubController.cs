/*
 * Hires, places and fires the staff of one building. HireEmployee checks capacity and money, has
 * the employees system provide the person, and passes them to SettleIn, which ties them to the
 * zone, spawns them and finds them a slot. The employees list and the zone's AssignedPeople name
 * the same persons, so hiring and firing change both.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Whom a building employs: one person, who stands in its place for employees.</summary>
public sealed class ZoneEmployeeSubController(
    KinetraZoneController zone, IEmployeesSystem employeesSystem, ICurrencyService currencies, IZoneEmployeesEventsListener listener)
    : KinetraZoneSubController(zone), IBonusLevelProvider
{
    const int AnyVisual = -1;

    readonly List<EmployeeController> employees = [];

    public IReadOnlyList<EmployeeController> EmployeesHired => employees;

    public eKinetraPeopleType EmployeeType => zone.EmployeeType;

    public bool HasEmployees => employees.Count > 0;

    /// <summary>Whoever works in the building raises its bonus.</summary>
    public int GetCurrentLevel() => employees.Count;

    public void Dispose() => employees.Clear();

    /// <summary>
    /// With a capacity of 1, the first hire passes as 0 &lt; 1 and the second fails as 1 &lt; 1.
    /// Money matters only if the cost is to be spent, and that cost depends on how many are
    /// employed already.
    /// </summary>
    public bool CanHireEmployee(bool spendHiringCost) =>
        employees.Count < zone.GetEmployeeCapacity(zone.Level)
        && (!spendHiringCost || currencies.CanAffordMoneyPrice(employeesSystem.GetHiringCost(employees.Count, EmployeeType)));

    public void HireEmployee(bool spendHiringCost)
    {
        // Hire may return null; then nobody settles in and the list stays as it was.
        if (CanHireEmployee(spendHiringCost) && employeesSystem.Hire(employees.Count, EmployeeType, spendHiringCost) is { } employee)
            SettleIn(employee);
    }

    /// <summary>A building comes with its employee.</summary>
    public void HireInitialEmployees()
    {
        if (EmployeeType != eKinetraPeopleType.UNKNOWN)
            HireEmployee(spendHiringCost: false);
    }

    /// <summary>Whoever builds the set of a film can't be fired.</summary>
    public void FireEmployee()
    {
        if (!HasEmployees)
            return;
        // In a warehouse the first employee without a film goes, and nobody if all have one;
        // elsewhere it is the one hired first.
        var fired = EmployeeType == eKinetraPeopleType.WAREHOUSE_EMPLOYEE
            ? employees.Find(employee => employee is WarehouseEmployeeController { AssignedFilm: FilmModel.NoFilm })
            : employees[0];
        if (fired is not null)
        {
            employeesSystem.Fire(fired);
            employees.Remove(fired);
            zone.AssignedPeople.UnassignPeople(fired.model.id);
        }
        RefreshEmployeeWages();
    }

    public void RefreshEmployeeWages() => listener.OnZoneEmployeesWagesUpdated();

    void SettleIn(EmployeeController employee)
    {
        employee.EmployeeModel.SetFilmResource(
            zone is ResourceGeneratorZoneController desk ? desk.ResourceType : eFilmResourceType.UNKNOWN);
        employee.AssociatedZone.AssociateZone(zone);
        zone.AssignedPeople.AssignPeople(employee.model.id);
        // A setName that is a whole number picks the look, so "3" gives 3; any other name gives
        // AnyVisual.
        employee.EmployeeModel.SetVisualId(int.TryParse(zone.StaticModel.setName, out var visualId) ? visualId : AnyVisual);
        // Resource, zone and look are set before this, so that they are known when the person
        // appears.
        employee.SpawnInWorld();
        employees.Add(employee);
        TakePlace(employee);
    }

    /// <summary>Some have chosen a place by themselves as soon as they were there.</summary>
    void TakePlace(EmployeeController employee)
    {
        // A slot without a view counts as none, because the place to stand is read from the view.
        if (zone.Slots.Slots.FindSlot(IsForEmployee) is not { view: { } place } slot)
        {
            Debug.LogError("#Zones# No free Employee slot found in " + zone.model.id
                + ". Make sure zone view has enough SlotViews instantiated.");
            return;
        }
        employee.Slot.LockSlot(slot);
        // Without a view there is nobody to move, but the slot stays locked for them.
        if (employee.BaseView is not null)
            employee.Navigation.Teleport(place.Position, place.Rotation);

        // A slot that this person holds already counts as well, or someone who chose a place while
        // spawning could find none left.
        bool IsForEmployee(SlotController slot) =>
            slot.Type == (int)eSlotType.EMPLOYEE && (slot.IsFree || slot.PersonId == employee.model.id);
    }
}

/// <summary>Hears when the staff of a building costs another wage.</summary>
public interface IZoneEmployeesEventsListener
{
    void OnZoneEmployeesWagesUpdated();
}
