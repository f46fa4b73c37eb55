using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;
using Orvanta.StateMachines;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>Builders as many as a test wants.</summary>
sealed class TestBuilders : IBuildersSystem
{
    public List<BuilderController> All { get; } = [new()];

    public BuilderController? AnyIdle => All.Find(builder => builder.WorkingZone is null);

    public bool ThereIsAnyIdle => AnyIdle is not null;

    public bool IsZoneFree(string id) => !All.Exists(builder => builder.WorkingZone?.model.id == id);

    public bool PutToWork(BuilderController? builder, ZoneController zone)
    {
        builder?.WorkingZone = zone;
        return builder is not null;
    }

    public bool Release(ZoneController zone)
    {
        var builder = All.Find(builder => builder.WorkingZone == zone);
        builder?.WorkingZone = null;
        return builder is not null;
    }
}

/// <summary>Employees cost 50, and work while their building is in use.</summary>
sealed class TestEmployees(IPeopleSystem people) : IEmployeesSystem
{
    public EmployeeController? Hire(int employeeIndex, eKinetraPeopleType type, bool spendHiringCost) =>
        (EmployeeController?)people.Spawn(people.GenerateUniqueId(), type.ToString());

    public void Fire(EmployeeController? employeeToFire)
    {
        if (employeeToFire is not null)
            people.Despawn(employeeToFire.model.id);
    }

    public float GetHiringCost(int employeeIndex, eKinetraPeopleType type) => 50;

    public float GetWageCost(int employeeIndex, eKinetraPeopleType type) => 0;
}

sealed class TestStaffInstaller : Module, IPeopleStaticModelsService, IPeopleModelFactory
{
    static readonly StateMachineGraph graph = new StateMachineGraph()
        .Variable("PeopleId", 0)
        .State("RESTING")
        .State("WORKING")
        .OnAny("ZONE_USE_STARTED", "WORKING")
        .OnAny("ZONE_USE_FINISHED", "RESTING");

    public static string StateOf(PeopleController person) => ((Fsm)person.Fsm!).Machine.Current!.Name;

    PeopleStaticModel IPeopleStaticModelsService.FindPeopleStaticModel(string id) => new() { id = id, type = id };

    PeopleModel IPeopleModelFactory.CreateModel(int id, string templateId) => new EmployeeModel(id, new() { id = templateId, type = templateId });

    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<PeopleModuleInstaller>();
        builder.BindSingle<TestBuilders>();
        builder.BindSingle<TestEmployees>();
        builder.BindSingle<UnitWalkSystem>();
        builder.BindNew<EmployeeController>();
        builder.BindNew<WarehouseEmployeeController>();
        builder.BindSingle<TestPeopleFactory>();
        builder.BindSingle<IPeopleViewsPoolService, PeopleViewsPoolDefaultService>();
        builder.RegisterInstance(this).AsImplementedInterfaces();
        builder.RegisterInstance(new Template("Employee", () => new SceneObject
        {
            new PeopleDefaultView { movementSpeed = 2, rotationSpeed = 450 },
            new Fsm(graph),
        }));
    }
}

sealed class TestPeopleFactory(
    Func<EmployeeModel, EmployeeController> create, Func<EmployeeModel, WarehouseEmployeeController> createForWarehouse) : IPeopleControllerFactory
{
    public PeopleController CreateController(PeopleModel model) => model.template?.type == nameof(eKinetraPeopleType.WAREHOUSE_EMPLOYEE)
        ? createForWarehouse((EmployeeModel)model)
        : create((EmployeeModel)model);
}
