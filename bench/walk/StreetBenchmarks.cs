/*
 * Measures one frame of a street simulation with 25, 250 or 2500 walkers. Open builds the engine,
 * the walking system and a grid of blocks, then runs LiveOneFrame 60 times to get the crowd
 * moving. The benchmark repeats that method on the same state, so each measured frame continues
 * from the one before.
 */
using Autofac;
using BenchmarkDotNet.Attributes;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.People;
using Orvanta.UnitWalk;

namespace Orvanta.Bench.Walk;

/// <summary>One frame of a city full of passers-by who look for ways, turn corners and stop to look around.</summary>
[MemoryDiagnoser]
public class StreetBenchmarks
{
    const float Frame = 1 / 60f;
    const int Columns = 6, Rows = 6;

    GameEngine engine = null!;
    UnitWalkSystem system = null!;

    [Params(25, 250, 2500)]
    public int PassersBy { get; set; }

    [GlobalSetup]
    public void Open()
    {
        engine = new GameEngine();
        var builder = new ContainerBuilder();
        builder.RegisterModule(new EngineInstaller(engine));
        builder.BindSingle<UnitWalkSystem>();
        builder.BindSingle<CityWays>();
        var services = builder.Build();
        system = services.Resolve<UnitWalkSystem>();

        var pavements = new PavementBuilder(services.Resolve<CityWays>());
        // Fills the grid row by row: block 8 lands in column 2, row 1.
        for (var block = 0; block < Columns * Rows; block++)
            pavements.AddBlock(block % Columns, block / Columns, isStudio: true);
        services.Resolve<CityWays>().Open();

        engine.Scenes.Lasting.Injector = services.Resolve<IInjector>();
        engine.Scenes.Lasting.Add(new SceneObject("Street") { new PassersBy(new PeopleFigures(new ModelCatalogue()), PassersBy) });
        for (var second = 0; second < 60; second++)
            LiveOneFrame();
    }

    [Benchmark]
    public void LiveOneFrame()
    {
        engine.Step(Frame);
        // Ends the job that the previous call started; on the first call none has been started
        // yet.
        system.EndJob();
        system.ProcessEvents();
        system.StartJob(Frame);
    }
}
