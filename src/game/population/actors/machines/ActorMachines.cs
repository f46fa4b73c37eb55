/*
 * Builds the state graphs of an actor: a selector that decides, and a graph for each state that it
 * hands over to. DECIDE checks the state of the assigned film and ends in IDLE when no check sends
 * an event. While a film is recorded the path is WEAR_COSTUME, then IN_PRODUCTION and RESTING in
 * turn, each step taken on Returned; other states go back to DECIDE on Returned. Film events such
 * as RecordingEnded are accepted in any state, so they break into that cycle.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using static Orvanta.Kinetra.Modules.Actors.eActorState;
using static Orvanta.Kinetra.Modules.MovieWorkers.CrewEvents;
using static Orvanta.Kinetra.Modules.MovieWorkers.CrewGraphs;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>
/// An actor waits while the set is built, changes into costume, plays and rests in turn, changes back when the film is shot, and goes
/// home after the premiere.
/// </summary>
public static class ActorMachines
{
    /// <summary>
    /// Used both to register the state graphs and as the selector's folderPath, so that the
    /// selector looks for them where they were put.
    /// </summary>
    const string Folder = "StateMachines/Actor";

    /// <summary>Newcomers are put in their place after they have appeared, so they wait a moment before they set out.</summary>
    static readonly StateMachineGraph selector = Begin()
        .State("APPEAR").Do(_ => new WaitAction(.2f)).OnFinished("DECIDE")
        .State("DECIDE")
            .Do(_ => new IsMovieWorkerWorkingOnFilm { NoEvent = FilmReleased })
            .Do(_ => new IsFilmAssignedAtState { state = eFilmState.BUILDING_SET, YesEvent = "SET_GOES_UP" })
            .Do(_ => new IsFilmAssignedAtState { state = eFilmState.RECORDING, YesEvent = RecordingStarted })
            .Do(_ => new IsFilmAssignedAtState { state = eFilmState.RELEASE_READY, YesEvent = "ALL_IS_SHOT" })
            .On("SET_GOES_UP", nameof(START_FILM_PRODUCTION))
            .On("ALL_IS_SHOT", nameof(WAITING_RELEASE))
            .OnFinished(nameof(IDLE))
        .HandOver(IDLE)
        .HandOver(START_FILM_PRODUCTION)
        .HandOver(WEAR_COSTUME).On(Returned, nameof(IN_PRODUCTION))
        .HandOver(IN_PRODUCTION).On(Returned, nameof(RESTING))
        .HandOver(RESTING).On(Returned, nameof(IN_PRODUCTION))
        .HandOver(REMOVE_COSTUME)
        .HandOver(WAITING_RELEASE)
        .HandOver(EXITING_STUDIO)
        .OnAny(ForceActing, nameof(IN_PRODUCTION))
        .OnAny(RecordingStarted, nameof(WEAR_COSTUME))
        .OnAny(RecordingEnded, nameof(REMOVE_COSTUME))
        .OnAny(FilmReleased, nameof(EXITING_STUDIO))
        .OnAny(Returned, "DECIDE");

    /// <summary>
    /// Serves IDLE as well as WAITING_RELEASE, so a change here touches both. The graph names no
    /// step that ends in Done; the actor keeps the place until the film moves on.
    /// </summary>
    static readonly StateMachineGraph waiting = Begin().State("GO").StayAt(eSlotType.REST).UntilFilmMovesOn();

    /// <summary>While the set goes up, so that the first take follows at once.</summary>
    static readonly StateMachineGraph inMakeUp =
        Begin().State("GO").StayAt(eSlotType.CHANGE_COSTUME, ePeopleWalkType.RUN).UntilFilmMovesOn();

    /// <summary>
    /// The costume is put on at the changing place and after the wait of 0.8 seconds, which is why
    /// it is added with Then. Done lets the selector go on to IN_PRODUCTION.
    /// </summary>
    static readonly StateMachineGraph wearCostume = Begin()
        .State("GO").GoTo(eSlotType.CHANGE_COSTUME, "CHANGE", ePeopleWalkType.RUN)
        .State("CHANGE")
            .Do<UseAssignedSlot>()
            .Do(_ => new WaitAction(.8f))
            .Then(_ => new ShowActorRoleSkin())
            .OnFinished(Done)
        .UntilFilmMovesOn();

    /// <summary>
    /// Three takes that each wait for their animation, then a close-up that doesn't wait for it and
    /// lasts a random time instead. GO has to run SetMinMaxRandom first, because the close-up reads
    /// both bounds from the machine's variables. A take is cut after 8 seconds, so the three
    /// together last about 24 seconds at most. Acting is switched on only in ACTION, once the actor
    /// has reached the place.
    /// </summary>
    static readonly StateMachineGraph inProduction = Begin()
        .State("GO").Do<SetMinMaxRandom>().GoTo(eSlotType.ACTOR, "ACTION", ePeopleWalkType.RUN)
        .State("ACTION").Do(_ => new UpdateActorActingProperty { acting = true }).Take(then: "TAKE_2")
        .State("TAKE_2").Take(then: "TAKE_3")
        .State("TAKE_3").Take(then: "CLOSE_UP")
        .State("CLOSE_UP")
            .Do<PlayActorSlotAnimation>()
            .Do(machine => new WaitAction(
                machine.Variable<float>(SetMinMaxRandom.Shortest), machine.Variable<float>(SetMinMaxRandom.Longest)))
            .OnFinished(Done)
        .UntilFilmMovesOn();

    /// <summary>
    /// UpdateActorActingProperty is used with its default, acting = false, so the actor counts as
    /// off camera before walking away. After 2 to 5 seconds of rest, Done takes the selector back
    /// to IN_PRODUCTION.
    /// </summary>
    static readonly StateMachineGraph resting = Begin()
        .State("GO").Do<UpdateActorActingProperty>().GoTo(eSlotType.REST, "REST")
        .State("REST")
            .Do<UseAssignedSlot>()
            .Do(_ => new WaitAction(2, 5))
            .OnFinished(Done)
        .UntilFilmMovesOn();

    /// <summary>
    /// Clears acting too, since RecordingEnded can arrive in the middle of a take, when the actor
    /// hasn't passed through the resting graph. The common look returns only after the wait at the
    /// changing place.
    /// </summary>
    static readonly StateMachineGraph removeCostume = Begin()
        .State("GO").Do<UpdateActorActingProperty>().GoTo(eSlotType.CHANGE_COSTUME, "CHANGE")
        .State("CHANGE")
            .Do<UseAssignedSlot>()
            .Do(_ => new WaitAction(.8f))
            .Then(_ => new ShowActorCommonSkin())
            .OnFinished(Done)
        .UntilFilmMovesOn();

    /// <summary>A premiere may come before the actor has had time to change.</summary>
    static readonly StateMachineGraph exiting = Begin().State("GO").Do<ShowActorCommonSkin>().GoHome().UntilFilmMovesOn();

    /// <summary>
    /// Each state that the selector hands over to needs an entry here, because Register makes the
    /// loadable machines from this table. SELECTOR is left out, as Create builds that machine
    /// directly.
    /// </summary>
    static readonly Dictionary<eActorState, StateMachineGraph> states = new()
    {
        [IDLE] = waiting,
        [START_FILM_PRODUCTION] = inMakeUp,
        [WEAR_COSTUME] = wearCostume,
        [IN_PRODUCTION] = inProduction,
        [RESTING] = resting,
        [REMOVE_COSTUME] = removeCostume,
        [WAITING_RELEASE] = waiting,
        [EXITING_STUDIO] = exiting,
    };

    /// <summary>The machine that decides, for the figure of an actor.</summary>
    public static Component Create() => new ActorFSM(selector, SELECTOR) { folderPath = Folder, prefix = StateTemplates.Prefix };

    /// <summary>Adds the machines of the single states, which the deciding one loads.</summary>
    public static void Register(Templates templates) =>
        templates.RegisterStates(Folder, states, (graph, state) => new ActorFSM(graph, state));

    /// <summary>
    /// The state is named with the enum value's own text, which equals the nameof(...) used as the
    /// target of transitions; that is how On and OnAny find it.
    /// </summary>
    static StateMachineGraph HandOver(this StateMachineGraph graph, eActorState state) =>
        graph.State(state.ToString()).Do(_ => new GoToActorSubState { subState = state });

    /// <summary>
    /// The flag is needed: without it the action would finish at once and never send FinishedEvent,
    /// the only way on to the next state.
    /// </summary>
    static StateMachineGraph Take(this StateMachineGraph graph, string then) => graph
        .Do(_ => new PlayActorSlotAnimation { waitForAnimationFinishedEvent = true })
        .On(PlayActorSlotAnimation.FinishedEvent, then);
}
