/*
 * Supplies builders and employees for zone tests. TestBuilders answers the builder questions from
 * a plain list of crews, which a test can extend, and works out who is idle or busy at the moment
 * of asking. TestStaffInstaller registers it beside the game's people and employee modules, and
 * serves as their source of people designs and as a silent listener. Its template gives an
 * employee a view and a small state machine that follows the use of the building.
 */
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
    /// <summary>
    /// Starts with one crew, so a second job has to wait unless the test adds another.
    /// </summary>
    public List<TestCrew> All { get; } = [new()];

    public int MaxBuilders => All.Count;

    /// <summary>
    /// Built anew from All on each read, so a crew added in mid-test counts at once; the builders
    /// themselves stay the same objects.
    /// </summary>
    public IReadOnlyList<BuilderController> Builders => [.. All.Select(crew => crew.Builder)];

    public List<BuilderController> IdleBuilders => [.. Builders.Where(builder => !builder.IsBusy)];

    public List<BuilderController> BusyBuilders => [.. Builders.Where(builder => builder.IsBusy)];

    public BuilderController? AnyIdle => IdleBuilders.FirstOrDefault();

    public bool ThereIsAnyIdle => AnyIdle is not null;

    public bool HasMaxBuilders { get; set; } = true;

    public void Initialize() { }

    public void Dispose() { }

    /// <summary>
    /// No builder is made here; more of them come from adding to All.
    /// </summary>
    public BuilderController? CreateBuilder() => null;

    public bool AreEnoughBuildersIdle(int num) => IdleBuilders.Count >= num;

    /// <summary>
    /// Compares ids, whereas Release below looks for the very same zone object.
    /// </summary>
    public bool IsZoneFree(string id) => !All.Exists(builder => builder.WorkingZone?.model.id == id);

    /// <summary>
    /// Without a builder the comparison with true yields false, so the result of AnyIdle can be
    /// passed on unchecked.
    /// </summary>
    public bool PutToWork(BuilderController? builder, ZoneController zone) => builder?.GoWork(zone) == true;

    public bool Release(BuilderController builder) => builder.Rest();

    /// <summary>
    /// Yields false when nobody works at the zone.
    /// </summary>
    public bool Release(ZoneController zone) => All.Find(builder => builder.WorkingZone == zone)?.Builder.Rest() == true;
}

sealed class TestCrew
{
    /// <summary>
    /// Made without a view, so there is no figure on the scene.
    /// </summary>
    public BuilderController Builder { get; } = new(new BuilderModel(slotType: 0), view: null);

    public ZoneController? WorkingZone => Builder.WorkingZone;
}

/// <summary>Employees cost 50, and work while their building is in use.</summary>
sealed class TestStaffInstaller : Module, IPeopleStaticModelsService, IEmployeesEventsListener
{
    /// <summary>
    /// One graph serves all employees, while each gets an Fsm of its own. Both events work from any
    /// state, so a repeated start simply leads to WORKING again.
    /// </summary>
    static readonly StateMachineGraph graph = new StateMachineGraph()
        .Variable("PeopleId", 0)
        .State("RESTING")
        .State("WORKING")
        .OnAny("ZONE_USE_STARTED", "WORKING")
        .OnAny("ZONE_USE_FINISHED", "RESTING");

    /// <summary>
    /// Needs a person whose state machine is already running, since neither the Fsm nor its current
    /// state is checked for null.
    /// </summary>
    public static string StateOf(PeopleController person) => ((Fsm)person.Fsm!).Machine.Current!.Name;

    /// <summary>
    /// The type is what follows the prefix in the id, so an id shorter than the prefix throws. The
    /// price list has a single entry, 50.
    /// </summary>
    PeopleStaticModel IPeopleStaticModelsService.FindPeopleStaticModel(string id) =>
        new KinetraPeopleStaticModel { id = id, type = id[KinetraPeopleUtils.PEOPLE_ID_PREFIX.Length..], hireCost = [50] };

    void IEmployeesEventsListener.OnEmployeeHired(EmployeeController employee) { }

    void IEmployeesEventsListener.OnEmployeeFired(EmployeeController employee) { }

    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<PeopleModuleInstaller>();
        builder.RegisterModule<EmployeesModuleInstaller>();
        builder.BindSingle<TestBuilders>();
        builder.BindSingle<UnitWalkSystem>();
        builder.BindSingle<IPeopleModelFactory, KinetraPeopleModelFactory>();
        builder.BindSingle<IPeopleControllerFactory, KinetraPeopleControllerFactory>();
        builder.BindSingle<IPeopleVisualPrefabsService, KinetraPeopleVisualPrefabsService>();
        builder.RegisterInstance(new KinetraVisualSettingsInstaller());
        builder.BindSingle<IEmployeesSpawnService, KinetraEmployeesSpawnService>();
        builder.BindSingle<IEmployeesHiringBonusService, KinetraEmployeesHiringBonusService>();
        builder.BindSingle<IPeopleViewsPoolService, PeopleViewsPoolDefaultService>();
        // Makes this one object both the source of people designs and the listener for hiring.
        builder.RegisterInstance(this).AsImplementedInterfaces();
        // The factory builds a fresh object for each use, so employees share neither view nor
        // state.
        builder.RegisterInstance(new Template("Employee", () => new SceneObject
        {
            new PeopleDefaultView { movementSpeed = 2, rotationSpeed = 450 },
            new Fsm(graph),
        }));
    }
}
