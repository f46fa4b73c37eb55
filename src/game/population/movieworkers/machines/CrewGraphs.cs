using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using static Orvanta.Kinetra.Modules.MovieWorkers.CrewEvents;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>What the machines of directors and of actors have in common.</summary>
static class CrewGraphs
{
    public const string Arrived = PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT, Returned = ReturnToParent.DefaultEvent;

    /// <summary>The state in which a machine hands the worker back, having done its part.</summary>
    public const string Done = "DONE";

    /// <summary>An empty graph with the variables that are set in all of a worker's machines at once.</summary>
    public static StateMachineGraph Begin() =>
        new StateMachineGraph().Variable("PeopleId", 0).Variable(SetMinMaxRandom.Shortest, 0f).Variable(SetMinMaxRandom.Longest, 0f);

    extension(StateMachineGraph graph)
    {
        /// <summary>Adds the walk to a free place of the film set.</summary>
        public StateMachineGraph GoTo(eSlotType place, string then, ePeopleWalkType pace = ePeopleWalkType.NORMAL) => graph
            .Do(_ => new SetWalkType { walkType = pace })
            .Do(_ => new FindSlotInAssignedZone { typeToFind = place, keepsOwnSlot = true })
            .Do<GoToAssignedSlot>()
            .On(Arrived, then);

        /// <summary>Adds the walk to a place, where the worker stays and does now this, now that.</summary>
        public StateMachineGraph StayAt(eSlotType place, ePeopleWalkType pace = ePeopleWalkType.NORMAL) => graph
            .GoTo(place, "STAY", pace)
            .State("STAY")
                .Do<UseAssignedSlot>()
                .Do(_ => new WaitAction(3, 7))
                .OnFinished("STAY");

        /// <summary>Adds the walk off the lot, or to the car. Whoever has been cast anew on the way stays.</summary>
        public StateMachineGraph GoHome() => graph
            .Do<FreeCurrentSlot>()
            .Do(_ => new SetWalkType { walkType = ePeopleWalkType.NORMAL })
            .Do(_ => new HasCar { YesEvent = "BY_CAR" })
            .Do<MovieWorkerGoToSpawnPoint>()
            .On(Arrived, "AT_THE_DOOR")
            .On("BY_CAR", "TO_THE_CAR")
            .State("TO_THE_CAR").Do<MovieWorkerGoToCar>().On(Arrived, "AT_THE_CAR")
            .State("AT_THE_CAR")
                .Do(_ => new IsMovieWorkerWorkingOnFilm { YesEvent = "CAST_ANEW" })
                .Do<MovieWorkerDespawnInCar>()
                .On("CAST_ANEW", Done)
            .State("AT_THE_DOOR")
                .Do(_ => new WaitAction(.3f))
                .Then(_ => new IsMovieWorkerWorkingOnFilm { YesEvent = "CAST_ANEW" })
                .Do<MovieWorkerDespawn>()
                .On("CAST_ANEW", Done);

        /// <summary>Ends the graph of one state. Only that machine hears of the film, so it breaks off and passes the news on.</summary>
        public StateMachineGraph UntilFilmMovesOn()
        {
            graph.State(Done).Do<ReturnToParent>();
            foreach (var news in new[] { RecordingStarted, RecordingEnded, FilmReleased })
                graph.State(news).Do<StopMoving>().Do(_ => new ReturnToParent { eventToSend = news }).OnAny(news, news);
            return graph;
        }
    }
}
