/*
 * Names the states of employees and ties each state graph to its enum. Ordinary and warehouse
 * employees have separate machines, and GetState brings both down to eEmployeeState, the one that
 * places of work understand.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>
/// SELECTOR is the deciding machine itself; the other states are machines that it loads.
/// </summary>
public enum eEmployeeState { SELECTOR, IDLE, WORKING }

public enum eWarehouseEmployeeState { SELECTOR, IDLE, GO_BUILD_SET, BUILDING_SET, GO_BACK_WAREHOUSE }

public sealed class EmployeeFSM(StateMachineGraph graph, eEmployeeState state) : PeopleFsm<eEmployeeState>(graph, state)
{
    public EmployeeController? EmployeeController => PeopleController as EmployeeController;
}

public sealed class WarehouseEmployeeFSM(StateMachineGraph graph, eWarehouseEmployeeState state)
    : PeopleFsm<eWarehouseEmployeeState>(graph, state)
{
    public WarehouseEmployeeController? WarehouseEmployeeController => PeopleController as WarehouseEmployeeController;
}

public static class EmployeesFSMUtils
{
    /// <summary>What the places of a building make of a warehouse employee's state.</summary>
    public static eEmployeeState ToEmployeeState(this eWarehouseEmployeeState state) =>
        state == eWarehouseEmployeeState.IDLE ? eEmployeeState.IDLE : eEmployeeState.SELECTOR;

    /// <summary>
    /// A warehouse employee in BUILDING_SET, for example, yields SELECTOR, as does one with no
    /// known machine; a place that lists no animations for SELECTOR then plays its general one.
    /// </summary>
    public static eEmployeeState GetState(this EmployeeController employee) => employee.Fsm switch
    {
        EmployeeFSM fsm => fsm.State,
        WarehouseEmployeeFSM fsm => fsm.State.ToEmployeeState(),
        _ => eEmployeeState.SELECTOR,
    };
}
