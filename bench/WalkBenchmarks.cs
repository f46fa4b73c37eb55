/*
 * Measures a frame of UnitWalkSystem with crowds of three sizes. SetOut starts the system, hangs a
 * crowd object in the engine's lasting scene and sends each Walker on its way. A Walker is both
 * the unit that its controller moves and the listener to its events, and it sets out again
 * whenever its path is completed, so the load lasts through all frames.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Orvanta.UnitWalk;

namespace Orvanta.Bench;

/// <summary>One frame of the walk system, beside merely copying the legs that it reads.</summary>
[MemoryDiagnoser]
public class WalkBenchmarks
{
    const float Frame = 1 / 60f;

    readonly GameEngine engine = new();

    UnitWalkSystem system = null!;
    UnitWalkSegment[] legs = [];
    UnitWalkSegment[] copy = [];

    [Params(25, 250, 2500)]
    public int Walkers { get; set; }

    [GlobalSetup]
    public void SetOut()
    {
        system = new UnitWalkSystem(engine.Preferences, engine.Log);
        system.Initialize(0);
        var crowd = new SceneObject("Crowd");
        // The crowd joins the engine before any walker is made, because the Walker constructor
        // reads the engine through its own visual.
        engine.Scenes.Lasting.Add(crowd);
        for (var i = 0; i < Walkers; i++)
            new Walker(crowd, i).SetOut(system);
        (legs, copy) = (new UnitWalkSegment[Walkers], new UnitWalkSegment[Walkers]);
    }

    [Benchmark(Baseline = true)]
    public void CopyMemory() => legs.CopyTo(copy, 0);

    /// <summary>Frames follow each other at once here; in the game the job has the whole frame to run in.</summary>
    [Benchmark]
    public void WalkOneFrame()
    {
        // The job from the previous call has to end before its events are handled. Walkers that
        // finish get their new path there, before the next job starts.
        system.EndJob();
        system.ProcessEvents();
        system.StartJob(Frame);
    }

    /// <summary>Walks round and round a block, and so comes to a corner every few seconds.</summary>
    sealed class Walker : INavigationUnit, INavigationEventsListener
    {
        readonly Vector3[] round;
        readonly UnitWalkController walk;

        public Walker(SceneObject crowd, int number)
        {
            var visual = new SceneObject("Walker") { new SceneObject("Figure") };
            crowd.Add(visual);
            Transform = visual.Transform;
            // The graph is empty, as walkers are handed their whole path and never ask for one.
            PathfindingSeeker = new PathRequester(visual.Engine.Paths, new NavigationGraph());
            walk = new UnitWalkController(PathfindingSeeker, this, this, UnitWalkController.ENABLE_CURVE);
            // Blocks stand 50 to a row, 45 by 27 apart: walker 120 starts at (900, 54). Each round
            // measures 36.5 by 18.5, so neighbouring rounds don't touch.
            var x = number % 50 * 45;
            var z = number / 50 * 27;
            // The last point repeats the first, so the next round begins where this one ended.
            round = [new(x, 0, z), new(x + 36.5f, 0, z), new(x + 36.5f, 0, z + 18.5f), new(x, 0, z + 18.5f), new(x, 0, z)];
            // Seven speeds from 1.2 to 1.8, so that walkers don't all reach their corners in the
            // same frame.
            Speed = 1.2f + number % 7 * .1f;
        }

        public float Speed { get; set; }

        public float RotationSpeed => 450;

        public bool IsMoving { get; set; }

        public Transform Transform { get; }

        public PathRequester PathfindingSeeker { get; }

        public void SetOut(UnitWalkSystem system)
        {
            walk.Initialize(system);
            walk.MoveWithPath(round);
        }

        public void OnNavigationCompleted() => walk.MoveWithPath(round);

        public void OnNavigationSegmentCompleted(Vector3 directionNextPoint) { }

        public void OnNavigationError(string errorMessage) { }
    }
}
