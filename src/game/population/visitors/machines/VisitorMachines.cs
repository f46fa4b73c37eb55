using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using static Orvanta.Kinetra.Modules.Visitors.eVisitorState;
using static Orvanta.Kinetra.Modules.Visitors.VisitorRouteSubController;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>A visitor walks through the gate, marvels at one zone after the other, and goes back to the bus.</summary>
public static class VisitorMachines
{
    const string Folder = "StateMachines/Visitor";
    const string Arrived = PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT, Yes = "YES", No = "NO";

    /// <summary>Visitors are put at the door of the bus after they have appeared, so they wait a moment before they set out.</summary>
    static readonly StateMachineGraph selector = Begin()
        .State("APPEAR").Do(_ => new WaitAction(.2f)).OnFinished("ENTER")
        .State("ENTER").Do<GoToStudioEntry>().On(Arrived, "DECIDE")
        .State("DECIDE")
            .Do(_ => new HasAnyZoneYetToVisit { YesEvent = Yes, NoEvent = No })
            .On(Yes, nameof(VISITING))
            .On(No, nameof(EXITING))
        .State(nameof(VISITING)).Do(_ => new GoToVisitorSubState { subState = VISITING }).On(ReturnToParent.DefaultEvent, "DECIDE")
        .State(nameof(EXITING)).Do(_ => new GoToVisitorSubState { subState = EXITING });

    /// <summary>Where all places are taken, the visitor squeezes in.</summary>
    static readonly StateMachineGraph visiting = Begin()
        .State("CHOOSE")
            .Do<FindNextZoneToVisit>()
            .Do(_ => new HasVisitZoneAssigned { NoEvent = No })
            .On(No, "DONE")
            .OnFinished("FIND_PLACE")
        .State("FIND_PLACE")
            .Do(_ => FindPlace(mustBeFree: true))
            .Do(_ => new HasSlotAssigned { NoEvent = No })
            .On(No, "SQUEEZE_IN")
            .OnFinished("GO")
        .State("SQUEEZE_IN").Do(_ => FindPlace(mustBeFree: false)).OnFinished("GO")
        .State("GO").Do<GoToAssignedSlot>().On(Arrived, "MARVEL")
        .State("MARVEL")
            .Do<UseAssignedSlot>()
            .Do(machine => new WaitAction(machine.Variable<float>(ShortestWait), machine.Variable<float>(LongestWait)))
            .Then(_ => new ProcessZoneVisit())
            .Do<FreeCurrentSlot>()
            .Do<SetIdle>()
            .OnFinished("DONE")
        .State("DONE").Do<ReturnToParent>();

    static readonly StateMachineGraph exiting = Begin()
        .State("GO").Do(_ => new GoToCurrentVisitorVehicle { onErrorEvent = "NO_BUS" }).On(Arrived, "GET_ON").On("NO_BUS", "GET_ON")
        .State("GET_ON").Do<OnVisitorReachedVehicle>();

    /// <summary>The machine that decides, for the figure of a visitor.</summary>
    public static Component Create() => new VisitorFSM(selector, SELECTOR) { folderPath = Folder, prefix = StateTemplates.Prefix };

    /// <summary>Adds the machines of the single states, which the deciding one loads.</summary>
    public static void Register(Templates templates) => templates.RegisterStates<eVisitorState>(
        Folder, new() { [VISITING] = visiting, [EXITING] = exiting }, (graph, state) => new VisitorFSM(graph, state));

    static StateMachineGraph Begin() =>
        new StateMachineGraph().Variable("PeopleId", 0).Variable(ShortestWait, 0f).Variable(LongestWait, 0f);

    /// <summary>A workplace is watched from the front of its building.</summary>
    static FindSlotInAssignedZone FindPlace(bool mustBeFree) =>
        new() { typeToFind = eSlotType.VISITOR, findSlotInParent = true, needToBeFree = mustBeFree };
}
