using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using static Orvanta.Kinetra.Modules.MovieWorkers.CrewEvents;
using static Orvanta.Kinetra.Modules.MovieWorkers.CrewGraphs;
using static Orvanta.Kinetra.Modules.MovieWorkers.eMovieWorkerState;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>A director watches the set being built, directs, rests until the premiere and goes home.</summary>
public static class DirectorMachines
{
    const string Folder = "StateMachines/Director";

    /// <summary>Newcomers are put in their place after they have appeared, so they wait a moment before they set out.</summary>
    static readonly StateMachineGraph selector = Begin()
        .State("APPEAR").Do(_ => new WaitAction(.2f)).OnFinished("DECIDE")
        .State("DECIDE")
            .Do(_ => new IsMovieWorkerWorkingOnFilm { NoEvent = FilmReleased })
            .Do(_ => new IsFilmAssignedAtState { state = eFilmState.RECORDING, YesEvent = RecordingStarted })
            .Do(_ => new IsFilmAssignedAtState { state = eFilmState.RELEASE_READY, YesEvent = RecordingEnded })
            .OnFinished(nameof(IDLE))
        .HandOver(IDLE)
        .HandOver(DIRECTING)
        .HandOver(RESTING)
        .HandOver(GO_TO_VEHICLE)
        .OnAny(ForceActing, nameof(DIRECTING))
        .OnAny(RecordingStarted, nameof(DIRECTING))
        .OnAny(RecordingEnded, nameof(RESTING))
        .OnAny(FilmReleased, nameof(GO_TO_VEHICLE))
        .OnAny(Returned, "DECIDE");

    static readonly Dictionary<eMovieWorkerState, StateMachineGraph> states = new()
    {
        [IDLE] = Begin().State("GO").StayAt(eSlotType.DIRECTOR).UntilFilmMovesOn(),
        [DIRECTING] = Begin().State("GO").StayAt(eSlotType.DIRECTOR, ePeopleWalkType.RUN).UntilFilmMovesOn(),
        [RESTING] = Begin().State("GO").StayAt(eSlotType.REST).UntilFilmMovesOn(),
        [GO_TO_VEHICLE] = Begin().State("GO").GoHome().UntilFilmMovesOn(),
    };

    /// <summary>The machine that decides, for the figure of a director.</summary>
    public static Component Create() => new MovieWorkerFSM(selector, SELECTOR) { folderPath = Folder, prefix = StateTemplates.Prefix };

    /// <summary>Adds the machines of the single states, which the deciding one loads.</summary>
    public static void Register(Templates templates) =>
        templates.RegisterStates(Folder, states, (graph, state) => new MovieWorkerFSM(graph, state));

    static StateMachineGraph HandOver(this StateMachineGraph graph, eMovieWorkerState state) =>
        graph.State(state.ToString()).Do(_ => new GoToMovieWorkerSubState { subState = state });
}
