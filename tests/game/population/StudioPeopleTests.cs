/*
 * Follows employees and builders through their work in a PeopleFixture: passing the time, working,
 * being hired, dressed and fired, and hammering on a building site. A test usually builds a zone,
 * hires its staff, changes something and plays on until the effect should be visible. It then
 * compares the state, the animation or the place with the slots that PeopleFixture.Build has set
 * up.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.People;
using Orvanta.UnitWalk;
using static Orvanta.Kinetra.Modules.People.eKinetraPeopleType;

namespace Orvanta.Game.Tests.Population;

public sealed class StudioPeopleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each has its own studio, disposed of
    /// afterwards.
    /// </summary>
    readonly PeopleFixture studio = new();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Needs a zone whose design brings at least one initial employee, otherwise the index throws.
    /// </summary>
    EmployeeController Hire(KinetraZoneController zone)
    {
        zone.Employees.HireInitialEmployees();
        return zone.Employees.EmployeesHired[0];
    }

    [Fact]
    public void Employees_pass_the_time_around_their_building_until_there_is_work()
    {
        var headquarters = studio.Build("HQ", HQ_EMPLOYEE);
        var employee = Hire(headquarters);
        var pastimes = new HashSet<string>();
        for (var second = 0; second < 90; second++)
        {
            studio.Play(1);
            Assert.Equal(eEmployeeState.IDLE, employee.GetState());
            // Only animations shown while standing count as pastimes; the walk between two places
            // is left out.
            if (!employee.View!.IsMoving)
                pastimes.Add(employee.View.Animator!.State.Name);
        }
        // Both pastimes must have been seen within the ninety seconds; other animations may occur
        // besides.
        Assert.Superset(new HashSet<string> { "talk", "sit" }, pastimes);

        studio.Get<IZoneUsageService>().UpdateZoneUsage(eKinetraZoneType.HEADQUARTERS, beingUsed: true);
        studio.Play(20);
        Assert.Equal((eEmployeeState.WORKING, "work"), (employee.GetState(), employee.View!.Animator!.State.Name));
        Assert.Equal(new Vector3(-9, 0, 5), employee.View.Transform.Position);

        studio.IsAnalyzing = false;
        // With no analysis running, the simulation takes back the usage set by hand above. The
        // employee is idle at once, with no frame played in between.
        studio.Get<IZoneUsageService>().SimulateAllZonesUsage();
        Assert.Equal(eEmployeeState.IDLE, employee.GetState());
    }

    [Fact]
    public void The_warehouse_pushes_a_set_over_and_comes_home_when_it_is_built()
    {
        var warehouse = studio.Build("WAREHOUSE", WAREHOUSE_EMPLOYEE, eKinetraZoneType.WAREHOUSE);
        var employee = (WarehouseEmployeeController)Hire(warehouse);
        studio.Play(30);
        employee.AssignedFilm = 7;
        // Leaves time for the walk to the BUILD_SET place at (9, 0, 6), where the employee has to
        // stand exactly.
        studio.Play(40);
        Assert.Equal(eWarehouseEmployeeState.BUILDING_SET, ((WarehouseEmployeeFSM)employee.Fsm!).State);
        Assert.Equal(new Vector3(9, 0, 6), employee.View!.Transform.Position);

        // The event clears the film immediately, but the way home takes time, so state and walk
        // type are checked only after playing on.
        employee.SendEvent("JOB_FINISHED");
        Assert.Equal(FilmModel.NoFilm, employee.AssignedFilm);
        studio.Play(40);
        Assert.Equal(eWarehouseEmployeeState.IDLE, ((WarehouseEmployeeFSM)employee.Fsm).State);
        Assert.Equal(ePeopleWalkType.NORMAL, employee.View.currentWalkType);
    }

    [Fact]
    public void A_figure_is_dressed_anew_for_everybody_who_gets_it()
    {
        var employees = studio.Get<IEmployeesSystem>();
        // The name consists of the resource, "_employee_" and the look in two digits, so 3 becomes
        // 03.
        Assert.Equal("fx_employee_03", Dress(eFilmResourceType.FX, 3));
        Assert.Equal("sound_employee_11", Dress(eFilmResourceType.SOUND, 11));

        string Dress(eFilmResourceType resource, int look)
        {
            var employee = employees.Hire(0, RESOURCE_EMPLOYEE, spendHiringCost: false)!;
            // Resource and look are set before spawning because they decide the figure. Its name
            // is read before firing, while the employee still has a view.
            employee.EmployeeModel.SetFilmResource(resource);
            employee.EmployeeModel.SetVisualId(look);
            employee.SpawnInWorld();
            var clothes = employee.View!.InstanceInScene!.Name;
            employees.Fire(employee);
            return clothes;
        }
    }

    [Fact]
    public void Hiring_has_its_price_by_the_number_of_colleagues()
    {
        var employees = studio.Get<IEmployeesSystem>();
        // The last price holds for everybody after it: index 0 costs 100, index 1 costs 250, and
        // so does index 5.
        Assert.Equal([100, 250, 250], new[] { 0, 1, 5 }.Select(index => employees.GetHiringCost(index, HQ_EMPLOYEE)));
        // Covers the 250 due for a second colleague, which is the index passed below.
        studio.Zones.Earn(300);
        var money = studio.Zones.Money.MoneyAmount;
        var employee = employees.Hire(1, HQ_EMPLOYEE, spendHiringCost: true)!;
        Assert.Equal(money - 250, studio.Zones.Money.MoneyAmount);
        Assert.Null(employees.Hire(0, UNKNOWN, spendHiringCost: true));
        employees.Fire(employee);
        Assert.Empty(employees.Employees);
        Assert.Null(studio.Get<IPeopleSystem>().Find(employee.model.id));
    }

    [Fact]
    public void Who_goes_faster_for_a_while_returns_to_his_pace()
    {
        var view = Hire(studio.Build("HQ", HQ_EMPLOYEE)).View!;
        var pace = view.Speed;
        view.Speed = 9;
        Assert.Equal(9, view.Speed);
        view.SetWalkType(ePeopleWalkType.RUN);
        // The upper bound lies below the 9 set by hand, so the walk type must have replaced that
        // speed.
        Assert.InRange(view.Speed, pace, 8);
        view.SetWalkType(ePeopleWalkType.NORMAL);
        Assert.Equal(pace, view.Speed);
    }

    [Fact]
    public void Builders_hammer_where_something_is_built()
    {
        // One builder and one site exist before the builders system starts, so Initialize itself
        // has to send him to work.
        studio.Get<UserModel>().resources = new() { ["builder"] = new(1) };
        var (first, second) = (studio.Build("FIRST", UNKNOWN, level: 0), studio.Build("SECOND", UNKNOWN, level: 0));
        first.Build.LevelUp();
        var builders = studio.Get<IBuildersSystem>();
        builders.Initialize();
        var crew = Assert.Single(builders.BusyBuilders);
        Assert.Same(first, crew.WorkingZone);
        // The crew has three workers, but the zone offers a single BUILD_ZONE place, so one of
        // them is active.
        var worker = Assert.Single(((BuilderView)crew.View!)._workers, worker => worker.IsActive);
        Assert.Equal((new Vector3(-8, 0, 2), "hammer"), (worker.Transform.Position, worker.Get<Animator>()!.State.Name));

        studio.Get<UserModel>().resources["builder"].Value = 5;
        // The resource says 5, yet the number of builders stops at 3.
        Assert.Equal(3, builders.Builders.Count);
        // A busy crew is refused for another zone, whereas an idle one is accepted. Release
        // succeeds once and then reports false, as nobody is left there.
        Assert.False(builders.PutToWork(crew, second));
        Assert.True(builders.PutToWork(builders.AnyIdle, second));
        Assert.True(builders.Release(first));
        Assert.False(builders.Release(first));
        Assert.False(worker.IsActive);
        Assert.True(builders.IsZoneFree(first.model.id));
    }

    [Fact]
    public void The_city_can_close_while_everybody_is_on_his_way()
    {
        var errors = new List<string>();
        Hire(studio.Build("HQ", HQ_EMPLOYEE));
        studio.Play(3);
        // Listening starts only now, so just the messages from closing and from the frame steps
        // after it count. Play goes on ticking the disposed people system and the reset walk, and
        // neither may log anything.
        studio.Get<EngineLog>().Written += entry => errors.Add(entry.Message);
        studio.Get<IPeopleSystem>().Dispose();
        studio.Get<UnitWalkSystem>().Reset();
        studio.Play(1);
        Assert.Empty(errors);
    }
}
