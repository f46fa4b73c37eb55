/*
 * Holds the state graphs of all employees and the tables that register them as templates. Create
 * gives a figure its deciding machine, which loads one of the registered machines for each state;
 * when that one returns to its parent, the deciding machine goes on. Register has to run before a
 * deciding machine enters a sub-state. Graphs are static and shared, so what differs between
 * employees must live in their controllers and not in the graphs.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>
/// How employees spend their days. Whoever has work goes to their place and does it until the building has nothing more to do;
/// everybody else wanders from one spot around the building to the next.
/// </summary>
public static class EmployeeMachines
{
    /// <summary>
    /// Used both in Create and in Register; the two must agree, or the deciding machines will not
    /// find their sub-states.
    /// </summary>
    const string Folder = "StateMachines/Employee", WarehouseFolder = "StateMachines/WarehouseEmployee", Prefix = StateTemplates.Prefix;
    /// <summary>
    /// Returned is the event with which a sub-state ends; the deciding graphs wait for it.
    /// </summary>
    const string Arrived = PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT, Returned = ReturnToParent.DefaultEvent;

    /// <summary>
    /// Makes sure of the building first and asks for work second. An employee without a building
    /// tries again after a wait of 1, so one who is hired a little later is still picked up. Each
    /// return from WORKING or IDLE leads back to DECIDE, where both questions are asked anew.
    /// </summary>
    static readonly StateMachineGraph selector = new StateMachineGraph()
        .Variable("PeopleId", 0)
        .State("DECIDE")
            .Do(_ => new HasEmployeeZoneAssigned { YesEvent = "AT_HOME", NoEvent = "STRANGE" })
            .On("AT_HOME", "LOOK_FOR_WORK")
            .On("STRANGE", "FIND_BUILDING")
        .State("FIND_BUILDING")
            .Do<AssignZoneForEmployee>()
            .Then(_ => new WaitAction(1))
            .OnFinished("DECIDE")
        .State("LOOK_FOR_WORK")
            .Do(_ => new IsMyZoneWorking { YesEvent = "WORK", NoEvent = "NO_WORK" })
            .On("WORK", "WORKING")
            .On("NO_WORK", "IDLE")
        .State("WORKING").Do(_ => new GoToEmployeeSubState { subState = eEmployeeState.WORKING })
        .State("IDLE").Do(_ => new GoToEmployeeSubState { subState = eEmployeeState.IDLE })
        .OnAny(Returned, "DECIDE");

    /// <summary>
    /// Serves ordinary and warehouse employees alike. A rest ends by itself after a wait between 5
    /// and 15, and the next round picks a new spot. When the building comes into use, the employee
    /// leaves from any state, even on the way to a spot.
    /// </summary>
    static readonly StateMachineGraph idle = new StateMachineGraph()
        .State("GO")
            .Do(_ => new FindIdleEmployeeSlot { findInParent = true })
            .Do<GoToAssignedSlot>()
            .On(Arrived, "REST")
        .State("REST")
            .Do<UseEmployeeSlot>()
            .Do(_ => new WaitAction(5, 15))
            .OnFinished("LEAVE")
        .State("LEAVE").Do<ReturnToParent>()
        .OnAny("ZONE_USE_STARTED", "LEAVE");

    /// <summary>
    /// WORK leads back to itself after each wait between 6 and 14, which picks an animation afresh;
    /// switching the workplace on again changes nothing. Only the end of the zone's use leads out.
    /// FinishEmployeeSlotUsing stands before ReturnToParent, so that the workplace is switched off
    /// while the employee still has it locked.
    /// </summary>
    static readonly StateMachineGraph working = new StateMachineGraph()
        .State("GO")
            .Do(_ => new FindSlotInAssignedZone { typeToFind = eSlotType.EMPLOYEE })
            .Do<GoToAssignedSlot>()
            .On(Arrived, "WORK")
        .State("WORK")
            .Do<StartEmployeeSlotUsing>()
            .Do<UseEmployeeSlot>()
            .Do(_ => new WaitAction(6, 14))
            .OnFinished("WORK")
        .State("LEAVE")
            .Do<FinishEmployeeSlotUsing>()
            .Do<ReturnToParent>()
        .OnAny("ZONE_USE_FINISHED", "LEAVE");

    /// <summary>
    /// A film leads through three machines in turn: walk to the set, build, walk back. The
    /// transitions on Returned in GO_BUILD_SET and BUILDING_SET must win over the general one at
    /// the end. Otherwise the employee, still bound to the film after the walk, would go from
    /// DECIDE to GO_BUILD_SET again and never build. A film assigned during a rest is noticed when
    /// the idle machine returns.
    /// </summary>
    static readonly StateMachineGraph warehouseSelector = new StateMachineGraph()
        .Variable("PeopleId", 0)
        .State("DECIDE")
            .Do(_ => new IsAssignedToFilm { YesEvent = "FILM", NoEvent = "NO_FILM" })
            .On("FILM", "GO_BUILD_SET")
            .On("NO_FILM", "IDLE")
        .State("IDLE")
            .Do<AssignZoneForEmployee>()
            .Do(_ => new GoToWarehouseEmployeeSubState { subState = eWarehouseEmployeeState.IDLE })
        .State("GO_BUILD_SET")
            .Do(_ => new GoToWarehouseEmployeeSubState { subState = eWarehouseEmployeeState.GO_BUILD_SET })
            .On(Returned, "BUILDING_SET")
        .State("BUILDING_SET")
            .Do(_ => new GoToWarehouseEmployeeSubState { subState = eWarehouseEmployeeState.BUILDING_SET })
            .On(Returned, "GO_BACK_WAREHOUSE")
        .State("GO_BACK_WAREHOUSE")
            .Do(_ => new GoToWarehouseEmployeeSubState { subState = eWarehouseEmployeeState.GO_BACK_WAREHOUSE })
        .OnAny(Returned, "DECIDE");

    /// <summary>
    /// The trolley walk is set before setting off and stays in force through the building, until
    /// goBackWarehouse sets the normal one.
    /// </summary>
    static readonly StateMachineGraph goBuildSet = new StateMachineGraph()
        .State("GO")
            .Do(_ => new SetWalkType { walkType = ePeopleWalkType.SET_TROLLEY })
            .Do(_ => new FindSlotInAssignedZone { typeToFind = eSlotType.BUILD_SET })
            .Do<GoToAssignedSlot>()
            .On(Arrived, "LEAVE")
        .State("LEAVE").Do<ReturnToParent>();

    /// <summary>
    /// The order in LEAVE matters: the film is looked up by the employee's assigned id, so its
    /// state has to be set before the unbinding clears that id. Once unbound, the employee is sent
    /// to IDLE at the next DECIDE.
    /// </summary>
    static readonly StateMachineGraph buildingSet = new StateMachineGraph()
        .State("BUILD")
            .Do<UseAssignedSlot>()
            .Do<StartBuildingSetJob>()
            .On("JOB_FINISHED", "LEAVE")
        .State("LEAVE")
            .Do(_ => new SetAssignedFilmState { state = eFilmState.RECORDING })
            .Do<UnbindWarehouseEmployeeFromFilm>()
            .Do<ReturnToParent>();

    /// <summary>
    /// The zone is set back to the employing building before a slot is sought, since the search
    /// looks in the associated zone. Here findInParent stays off, so only that building's own slots
    /// count.
    /// </summary>
    static readonly StateMachineGraph goBackWarehouse = new StateMachineGraph()
        .State("GO")
            .Do(_ => new SetWalkType { walkType = ePeopleWalkType.NORMAL })
            .Do<AssignZoneForEmployee>()
            .Do<FindIdleEmployeeSlot>()
            .Do<GoToAssignedSlot>()
            .On(Arrived, "LEAVE")
        .State("LEAVE").Do<ReturnToParent>();

    /// <summary>
    /// SELECTOR has no entry, because Create builds that machine directly.
    /// </summary>
    static readonly Dictionary<eEmployeeState, StateMachineGraph> states = new()
    {
        [eEmployeeState.IDLE] = idle,
        [eEmployeeState.WORKING] = working,
    };

    /// <summary>
    /// A new warehouse state needs an entry here as well as a state in warehouseSelector that
    /// enters it.
    /// </summary>
    static readonly Dictionary<eWarehouseEmployeeState, StateMachineGraph> warehouseStates = new()
    {
        [eWarehouseEmployeeState.IDLE] = idle,
        [eWarehouseEmployeeState.GO_BUILD_SET] = goBuildSet,
        [eWarehouseEmployeeState.BUILDING_SET] = buildingSet,
        [eWarehouseEmployeeState.GO_BACK_WAREHOUSE] = goBackWarehouse,
    };

    /// <summary>The machine that decides, for the figure of an employee.</summary>
    public static Component Create(eKinetraPeopleType type) => type == eKinetraPeopleType.WAREHOUSE_EMPLOYEE
        ? new WarehouseEmployeeFSM(warehouseSelector, eWarehouseEmployeeState.SELECTOR) { folderPath = WarehouseFolder, prefix = Prefix }
        : new EmployeeFSM(selector, eEmployeeState.SELECTOR) { folderPath = Folder, prefix = Prefix };

    /// <summary>Adds the machines of the single states, which the deciding ones load.</summary>
    public static void Register(Templates templates)
    {
        templates.RegisterStates(Folder, states, (graph, state) => new EmployeeFSM(graph, state));
        templates.RegisterStates(WarehouseFolder, warehouseStates, (graph, state) => new WarehouseEmployeeFSM(graph, state));
    }
}
