/*
 * Checks how zones hire, place and dismiss their employees, and how use of a building reaches the
 * people in it and in its workplaces. Staff makes a design with a kind of employee and builds it
 * at level 1; the tests then act through the zone's Employees and Usage. Results are read from the
 * zone, from the people system or from the fixture's call log.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneStaffTests : IDisposable
{
    readonly ZonesFixture studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_building_comes_with_one_employee_who_stands_in_its_place()
    {
        var zone = Staff("HQ", eKinetraPeopleType.HQ_EMPLOYEE);
        // The VisualId 3 expected below comes from this name.
        zone.StaticModel.setName = "3";
        zone.Employees.HireInitialEmployees();
        // The second call must add nobody: Assert.Single fails as soon as two are hired.
        zone.Employees.HireInitialEmployees();

        var employee = Assert.Single(zone.Employees.EmployeesHired);
        Assert.Equal(new Vector3(3, 0, 4), employee.BaseView!.Position);
        Assert.Equal((employee.model.id, 3), (zone.Slots.Slots[1].PersonId, employee.EmployeeModel.VisualId));
        Assert.Equal([employee], zone.AssignedPeople.FindPeopleAssigned<EmployeeController>(_ => true));
        Assert.Same(zone, employee.AssociatedZone.AssociatedZone);
    }

    [Fact]
    public void Only_buildings_that_want_staff_and_can_pay_hire()
    {
        // The default design of LOT names no kind of employee, so nobody is hired although the
        // building has a level.
        studio.Build("LOT", level: 1).Employees.HireInitialEmployees();
        Assert.Empty(studio.Get<IPeopleSystem>().Find(_ => true));

        var zone = Staff("HQ", eKinetraPeopleType.HQ_EMPLOYEE);
        // Probes the limit from both sides: after earning 49 the hiring is refused, and one more
        // makes 50, which is just enough.
        studio.Earn(49);
        zone.Employees.HireEmployee(spendHiringCost: true);
        Assert.False(zone.Employees.HasEmployees);
        studio.Earn(1);
        zone.Employees.HireEmployee(spendHiringCost: true);
        Assert.True(zone.Employees.HasEmployees);
    }

    [Fact]
    public void Whoever_builds_the_set_of_a_film_stays()
    {
        var warehouse = Staff("WAREHOUSE", eKinetraPeopleType.WAREHOUSE_EMPLOYEE);
        warehouse.Employees.HireInitialEmployees();
        var worker = (WarehouseEmployeeController)warehouse.Employees.EmployeesHired[0];
        // Film 0 counts as a real film, so the worker is busy and can't be dismissed. Being free
        // is expressed by FilmModel.NoFilm, not by zero.
        worker.AssignedFilm = 0;
        warehouse.Employees.FireEmployee();
        Assert.True(warehouse.Employees.HasEmployees);

        worker.AssignedFilm = FilmModel.NoFilm;
        warehouse.Employees.FireEmployee();
        Assert.False(warehouse.Employees.HasEmployees);
        Assert.Empty(warehouse.AssignedPeople.PeopleAssigned);
        // The log is empty when Staff returns, so two notices stand against three calls: one
        // hiring, one refused dismissal and one that went through.
        Assert.Equal(2, studio.Heard.Count(told => told == "ZoneEmployeesEventsListener.OnZoneEmployeesWagesUpdated"));
    }

    [Fact]
    public void The_warehouse_knows_who_is_free_at_its_workplaces()
    {
        // The design must come first: Build would otherwise make a HEADQUARTERS zone, and the cast
        // to WarehouseZoneController would fail.
        studio.Design("WAREHOUSE", eKinetraZoneType.WAREHOUSE);
        var warehouse = (WarehouseZoneController)studio.Build("WAREHOUSE", level: 1);
        var bench = Staff("BENCH", eKinetraPeopleType.WAREHOUSE_EMPLOYEE, warehouse);
        Assert.Null(warehouse.GetFreeWarehouseEmployee());

        bench.Employees.HireInitialEmployees();
        var worker = (WarehouseEmployeeController)bench.Employees.EmployeesHired[0];
        // The worker belongs to the bench, not to the warehouse itself, so the search has to go
        // down into child zones.
        Assert.Same(worker, warehouse.GetFreeWarehouseEmployee());

        worker.AssignedFilm = 0;
        Assert.Null(warehouse.GetFreeWarehouseEmployee());
    }

    [Fact]
    public void Everybody_in_a_building_and_its_workplaces_hears_when_work_begins()
    {
        var headquarters = Staff("HQ", eKinetraPeopleType.HQ_EMPLOYEE);
        var desk = Staff("DESK", eKinetraPeopleType.HQ_EMPLOYEE, headquarters);
        headquarters.Employees.HireInitialEmployees();
        desk.Employees.HireInitialEmployees();

        // Use spreads downwards: setting it on the headquarters also puts the employee of the desk
        // to work.
        headquarters.Usage.SetUsing(true);
        Assert.Equal(["WORKING", "WORKING"], States());
        desk.Usage.SetUsing(true);
        desk.Usage.SetUsing(false);
        Assert.Equal(["WORKING", "RESTING"], States());
        // The headquarters is in use already, so setting the same value again changes nobody and
        // the desk keeps resting. RefreshUsageEffects applies the present value anew, which brings
        // the desk back to work.
        headquarters.Usage.SetUsing(true);
        Assert.Equal(["WORKING", "RESTING"], States());
        headquarters.Usage.RefreshUsageEffects();
        Assert.Equal(["WORKING", "WORKING"], States());
    }

    KinetraZoneController Staff(string id, eKinetraPeopleType type, KinetraZoneController? parent = null)
    {
        // Design replaces an existing design of the same id, including its zone type, and the kind
        // of employee is set before Build creates the zone.
        studio.Design(id).employeePeopleTypeRaw = type.ToString();
        return studio.Build(id, level: 1, parent);
    }

    /// <summary>
    /// The states come in the order in which the people system finds people; in the test above, the
    /// second one is the employee of the desk.
    /// </summary>
    string[] States() => [.. studio.Get<IPeopleSystem>().Find(_ => true).Select(TestStaffInstaller.StateOf)];
}
