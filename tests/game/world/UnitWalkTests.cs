/*
 * Checks walking from path to arrival with a real engine, graph and walk system, stepped by hand.
 * A Walker gives position and speed to its UnitWalkController and writes what it is told into
 * Heard; Add registers it with the system, which has to come before the first move. Step repeats
 * one frame in a fixed order: engine, end of the running job, events, next job. A job's result
 * thus shows one frame after its start, so n frames from rest give n - 1 jobs of movement, at 2
 * units a second.
 */
using System.Numerics;
using Orvanta.UnitWalk;

namespace Orvanta.Game.Tests;

public sealed class UnitWalkTests : IDisposable
{
    readonly GameEngine engine = new();
    readonly List<string> lines = [];
    readonly NavigationGraph graph = new();
    readonly UnitWalkSystem system;

    public UnitWalkTests()
    {
        engine.Log.Written += entry => lines.Add(entry.Message);
        system = new UnitWalkSystem(engine.Preferences, engine.Log);
        system.Initialize(100);
    }

    public void Dispose() => engine.Dispose();

    Walker Add(bool useCurves = false)
    {
        var walker = new Walker(engine, graph, useCurves);
        // Takes a slot in the system; with none left, this is the call that logs the refusal.
        walker.Walk.Initialize(system);
        return walker;
    }

    void Step(float seconds = 1, int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            engine.Step(seconds);
            system.EndJob();
            system.ProcessEvents();
            system.StartJob(seconds);
        }
    }

    [Fact]
    public void A_walker_passes_corner_after_corner_and_tells_of_each()
    {
        var walker = Add();
        walker.Walk.MoveWithPath([new(0, 0, 0), new(4, 0, 0), new(4, 0, 6)]);
        // Three frames finish two jobs, 2 s or 4 units. The third job, of a whole second, is still
        // running, so the two half-second frames add 2 + 1 units and end at z = 3.
        Step(frames: 3);
        Assert.Equal(new Vector3(4, 0, 0), walker.Position);
        Step(.5f, frames: 2);
        Assert.Equal(new Vector3(4, 0, 3), walker.Position);
        Step(frames: 5);
        Assert.Equal(new Vector3(4, 0, 6), walker.Position);
        Assert.Equal(["leg 1,0", "leg 0,1", "there"], walker.Heard);
        Assert.False(system.IsUnitActiveOrPending(walker.Walk));
    }

    [Fact]
    public void Cars_round_a_sharp_corner_in_a_bend_and_go_straight_on_at_a_slight_one()
    {
        var car = Add(useCurves: true);
        car.Walk.MoveWithPath([new(0, 0, 0), new(10, 0, 0), new(10, 0, 10)]);
        var (straight, bend) = (car.Walk.GetCurrentSegment(), car.Walk.GetNextSegment());
        Assert.Equal((0, 1), (straight.isCurve, bend.isCurve));
        // The bend cuts 1.4 units off both sides of the corner, which becomes its pivot: 10 - 1.4
        // = 8.6.
        Assert.Equal(new Vector3(8.6f, 0, 0), straight.End);
        Assert.Equal((new Vector3(10, 0, 0), new Vector3(10, 0, 1.4f)), (bend.curvePivotPoint, bend.End));
        // 48 finished jobs of 0.1 s make 9.6 units, past the 8.6 of the straight, so the car is
        // inside the bend: near the corner but not on it, and turned between 0 and 90 degrees.
        Step(.1f, frames: 49);
        Assert.InRange(Vector3.Distance(car.Position, new(10, 0, 0)), .3f, 1);
        Assert.InRange(car.VisualYaw, 1, 89);

        var other = Add(useCurves: true);
        // 0.6 sideways on 10 is a turn of about 3 degrees, too little for a curve.
        other.Walk.MoveWithPath([new(0, 0, 0), new(10, 0, 0), new(20, 0, .6f)]);
        Assert.Equal(0, other.Walk.GetNextSegment().isCurve);
    }

    [Fact]
    public void A_walk_that_begins_when_another_ends_is_not_lost()
    {
        var walker = Add();
        // Starts the next walk from inside the arrival call, while the end of the old one is still
        // being reported.
        walker.WhenThere = () => walker.Walk.MoveWithPath([new(2, 0, 0), new(2, 0, 2)]);
        walker.Walk.MoveWithPath([new(0, 0, 0), new(2, 0, 0)]);
        Step(frames: 3);
        // Cleared before the second arrival, which would otherwise start the same walk again.
        walker.WhenThere = null;
        Step(frames: 3);
        Assert.Equal(new Vector3(2, 0, 2), walker.Position);
        Assert.Equal(["leg 1,0", "there", "leg 0,1", "there"], walker.Heard);
    }

    [Fact]
    public void Whoever_is_put_somewhere_else_while_the_job_runs_stays_there()
    {
        var walker = Add();
        walker.Walk.MoveWithPath([new(0, 0, 0), new(9, 0, 0)]);
        Step(frames: 2);
        // Step ends by starting a job, so one is running here; its result must not overwrite the
        // new position.
        walker.Walk.ForceStopWalk();
        walker.Position = new Vector3(0, 0, 50);
        Step(frames: 2);
        Assert.Equal(new Vector3(0, 0, 50), walker.Position);
        Assert.DoesNotContain("there", walker.Heard);
    }

    [Fact]
    public void After_a_pause_or_with_another_speed_the_rest_of_the_way_takes_its_own_time()
    {
        var walker = Add();
        walker.Walk.MoveWithPath([new(0, 0, 0), new(4, 0, 0), new(4, 0, 4)]);
        Step(frames: 2);
        walker.Walk.Pause();
        Step(frames: 10);
        // Read after the pause, so the check measures only what follows Resume: one finished
        // second at speed 1.
        var place = walker.Position;
        walker.Walk.ApplyNewSpeed(1);
        walker.Walk.Resume();
        Step(frames: 2);
        Assert.Equal(place + new Vector3(1, 0, 0), walker.Position);
        Step(frames: 9);
        Assert.Equal("there", walker.Heard[^1]);
    }

    [Fact]
    public void Who_finds_all_slots_taken_is_at_the_goal_at_once_and_disturbs_nobody()
    {
        var first = Add();
        // Fills the rest of the 100 slots with units that get no path, so that none is left for
        // the late walker.
        while (system.CanCreateMoreUnits)
            system.AddNewUnit(first.Transform);
        var late = Add();
        Assert.Equal(["MAX SIMULTANEOUS PEOPLE achieved. It's impossible to create more"], lines);
        first.Walk.MoveWithPath([new(0, 0, 0), new(8, 0, 0)]);
        late.Walk.MoveWithPath([new(0, 0, 0), new(0, 0, 7)]);
        // No Step has run since the move: without a slot, the unit is put at the goal within the
        // call and still hears of leg and arrival.
        Assert.Equal(new Vector3(0, 0, 7), late.Position);
        Assert.Equal(["leg 0,1", "there"], late.Heard);
        Step(frames: 3);
        Assert.Equal(new Vector3(4, 0, 0), first.Position);
    }

    [Fact]
    public void Ways_between_named_places_are_looked_for_once()
    {
        graph.Connect(graph.AddNode(default), graph.AddNode(new(10, 0, 0)));
        graph.Rebuild();
        var walker = Add();
        walker.Walk.MoveWithPathfinding(default, new(10, 0, 0), "gate", "stage");
        Step(frames: 2);
        // With the graph empty, only the remembered way can answer the same pair of names; the new
        // pair has to search and fails.
        graph.Clear();
        walker.Walk.MoveWithPathfinding(default, new(10, 0, 0), "gate", "stage");
        Step(frames: 8);
        Assert.Equal(new Vector3(10, 0, 0), walker.Position);
        walker.Walk.MoveWithPathfinding(default, new(10, 0, 0), "gate", "office");
        Step(frames: 2);
        Assert.StartsWith("error", walker.Heard[^1]);
    }

    [Fact]
    public void Whoever_is_stopped_drops_the_way_that_is_still_being_searched()
    {
        var walker = Add();
        walker.Walk.MoveWithPathfinding(default, new(10, 0, 0), "", "");

        // Stopped before a frame has passed. The graph has no nodes, so a search still alive would
        // at least report an error.
        walker.Walk.ForceStopWalk();
        Step(frames: 5);

        Assert.Empty(walker.Heard);
    }

    [Fact]
    public void Known_ways_can_be_stored()
    {
        var way = new UnitWalkModel(useCurves: true);
        way.Add(new UnitWalkSegment { inUse = 1, Start = new(1, 0, 2), End = new(3, 0, 4), StartTime = 100.5 });
        var cache = new UnitWalkCache(engine.Preferences);
        cache.Load();
        cache.AddToCache("gate", "stage", way);
        cache.Save();
        // Emptying the live model after Save shows that the second cache reads what was stored in
        // the preferences.
        way.ResetSegments();

        var next = new UnitWalkCache(engine.Preferences);
        next.Load();
        var known = next.GetFromCache("gate", "stage")!;
        Assert.Equal((true, 1), (known.useCurves, known.CurrentWriterSegment));
        Assert.Equal((new Vector3(3, 0, 4), 100.5), (known[0].End, known[0].StartTime));
        Assert.Null(next.GetFromCache("stage", "gate"));
    }

    [Fact]
    public void Pavements_lead_from_door_to_door_without_walking_on_the_road()
    {
        var ways = new CityWays();
        var builder = new PavementBuilder(ways);
        for (var column = 0; column < 2; column++)
            for (var row = 0; row < 2; row++)
                builder.AddBlock(column, row, isStudio: true);
        // Opened once all blocks stand; four blocks of 7 places each give the count below.
        ways.Open();

        var path = new List<Vector3>();
        Assert.True(ways.Pavements.FindPath(new(-9, 0, 4), new(54, 0, 31), path));
        Assert.Equal(
            [new(-9, 0, 4), new(-9, 0, 6.2f), new(-9, 0, 9.25f), new(0, 0, 9.25f), new(9, 0, 9.25f), new(18.25f, 0, 9.25f)],
            path.Take(6));
        Assert.Equal(new Vector3(54, 0, 31), path[^1]);
        Assert.Equal(4 * 7, ways.Places.Count);
    }

    sealed class Walker : INavigationUnit, INavigationEventsListener
    {
        /// <summary>
        /// The controller gets this object twice, as the unit it moves and as the listener it
        /// reports to.
        /// </summary>
        public Walker(GameEngine engine, NavigationGraph graph, bool useCurves)
        {
            var visual = new SceneObject("Walker");
            engine.Scenes.Lasting.Add(visual);
            Transform = visual.Transform;
            PathfindingSeeker = new PathRequester(engine.Paths, graph);
            Walk = new UnitWalkController(PathfindingSeeker, this, this, useCurves);
        }

        public UnitWalkController Walk { get; }

        public List<string> Heard { get; } = [];

        public Action? WhenThere { get; set; }

        public float VisualYaw => Transform.Yaw;

        public Vector3 Position { get => Transform.Position; set => Transform.Position = value; }

        public float Speed { get; set; } = 2;

        public float RotationSpeed => 450;

        public bool IsMoving { get; set; }

        public Transform Transform { get; }

        public PathRequester PathfindingSeeker { get; }

        public void OnNavigationCompleted()
        {
            Heard.Add("there");
            WhenThere?.Invoke();
        }

        public void OnNavigationSegmentCompleted(Vector3 directionNextPoint) =>
            Heard.Add($"leg {directionNextPoint.X},{directionNextPoint.Z}");

        public void OnNavigationError(string errorMessage) => Heard.Add("error " + errorMessage);
    }
}
