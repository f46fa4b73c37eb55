using BenchmarkDotNet.Attributes;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Bench;

/// <summary>A day away from a grown studio, with a film recording and a building going up, beside one frame of that studio.</summary>
[MemoryDiagnoser]
public class AwayBenchmarks
{
    const int Day = 24 * 3600;

    /// <summary>Seconds that outlast all the days that a run simulates.</summary>
    const float Ages = 1e11f;

    OpenCity city = null!;
    IAwayService away = null!;
    FilmResourceController[] resources = [];

    /// <summary>Neither film nor building is ever finished, so that every run has the same work to do.</summary>
    [GlobalSetup]
    public void Open()
    {
        city = new OpenCity();
        city.ShootOnFullLot();
        away = city.Get<IAwayService>();
        resources = [.. city.Get<IFilmsSystem>().FilmsInProduction.Values.Single().Resources.FilmResources.Values];

        var site = (KinetraZoneController)city.Get<IZonesSystem>().Find("F01_MARKETING")!;
        Array.Fill(site.model.template.buildDuration, Ages);
        site.Build.LevelUp();
        city.Play(seconds: 60);
    }

    [GlobalCleanup]
    public void Close() => city.Dispose();

    [Benchmark(Baseline = true)]
    public void PlayFrame() => city.Engine.Step(OpenCity.Frame);

    [Benchmark]
    public IAwaySimulationResult SimulateDay()
    {
        foreach (var resource in resources)
            resource.Model.SetCurrentAmount(0);
        return away.SimulateGame(Day);
    }
}
