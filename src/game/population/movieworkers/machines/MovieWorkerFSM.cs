/*
 * Names the states of a film worker's machines and ties the general state machine types to
 * MovieWorkerController, so that steps can reach the worker directly.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>
/// DirectorMachines uses these names as the names of graph states, and SELECTOR marks the machine
/// that chooses among the others.
/// </summary>
public enum eMovieWorkerState { SELECTOR, IDLE, DIRECTING, RESTING, GO_TO_VEHICLE }

/// <summary>What a director is doing.</summary>
public sealed class MovieWorkerFSM(StateMachineGraph graph, eMovieWorkerState state) : PeopleFsm<eMovieWorkerState>(graph, state)
{
    public MovieWorkerController? MovieWorkerController => PeopleController as MovieWorkerController;
}

public sealed class GoToMovieWorkerSubState : GoToSubState<eMovieWorkerState>;

/// <summary>A step that directors and actors take.</summary>
public abstract class MovieWorkerControllerAction : PeopleControllerStateAction<MovieWorkerController>;

public abstract class MovieWorkerControllerConditionalAction : ConditionalPeopleControllerAction<MovieWorkerController>;
