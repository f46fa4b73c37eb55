/*
 * Reacts to changes of staff and of zone wages by bringing dependent figures up to date. Hiring
 * and firing take the same path through OnStaffChanged; a change of wages only has the wage cost
 * computed anew.
 */
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Passes on who comes and goes to those who count on it: research, wages and the menu in sight.</summary>
public sealed class KinetraEmployeesEventsListener : IEmployeesEventsListener, IZoneEmployeesEventsListener
{
    [Inject]
    IInvestigationsService Investigations { get; set; } = null!;

    [Inject]
    IWagesService Wages { get; set; } = null!;

    [Inject]
    IZoneMenuController ZoneMenu { get; set; } = null!;

    public void OnEmployeeHired(EmployeeController employee) => OnStaffChanged(employee);

    public void OnEmployeeFired(EmployeeController employee) => OnStaffChanged(employee);

    public void OnZoneEmployeesWagesUpdated() => Wages.UpdateWageCost();

    void OnStaffChanged(EmployeeController employee)
    {
        // Dropped for every kind of employee, and before the menu is refreshed, so that the menu
        // does not show the old number.
        Investigations.InvalidateNumberOfInvestigators();
        // With no zone shown the comparison with null is false, and the menu is left alone.
        if (employee.EmployeeModel.PeopleType == eKinetraPeopleType.RESEARCH_EMPLOYEE
            && ZoneMenu.ShownZone?.StaticModel.kinetraZoneType == eKinetraZoneType.RESEARCH)
            ZoneMenu.Refresh();
    }
}
