/*
 * Names the states of an actor and ties the general state machine of people to them. ActorMachines
 * pairs the states with graphs, an ActorFSM runs one such graph, and the actions in it reach the
 * actor through ActorControllerAction.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Actors;

public enum eActorState
{
    /// <summary>
    /// The deciding machine itself, which hands over to the others and has no sub-state graph.
    /// </summary>
    SELECTOR,
    IDLE,
    START_FILM_PRODUCTION,
    IN_PRODUCTION,
    RESTING,
    WAITING_RELEASE,
    EXITING_STUDIO,
    WEAR_COSTUME,
    REMOVE_COSTUME,
}

/// <summary>What an actor is doing.</summary>
public sealed class ActorFSM(StateMachineGraph graph, eActorState state) : PeopleFsm<eActorState>(graph, state)
{
    public ActorController? ActorController => PeopleController as ActorController;
}

public sealed class GoToActorSubState : GoToSubState<eActorState>;

/// <summary>A step that only actors take.</summary>
public abstract class ActorControllerAction : PeopleControllerStateAction<ActorController>;
