using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>One frame of the whole game in its real city, beside merely moving as many points by hand.</summary>
[MemoryDiagnoser]
public class CityBenchmarks
{
    /// <summary>The game holds 2,500 people at most, and the studio's own need their places.</summary>
    const int MostPassersBy = 2_460;

    Vector3[] points = [], speeds = [];
    OpenCity city = null!;

    /// <summary>People in the streets, beside those who work in the studio.</summary>
    [Params(25, 250, 2_500)]
    public int PassersBy { get; set; }

    /// <summary>A new player's lot, or a full one with a film in all departments.</summary>
    [Params(false, true)]
    public bool IsShooting { get; set; }

    [GlobalSetup]
    public void Open()
    {
        (points, speeds) = (new Vector3[PassersBy], new Vector3[PassersBy]);
        city = new OpenCity(Math.Min(PassersBy, MostPassersBy));
        if (IsShooting)
            city.ShootOnFullLot();
        city.Play(seconds: 60);
    }

    [GlobalCleanup]
    public void Close() => city.Dispose();

    [Benchmark(Baseline = true)]
    public void MovePoints()
    {
        for (var i = 0; i < points.Length; i++)
            points[i] += speeds[i] * OpenCity.Frame;
    }

    [Benchmark]
    public void PlayFrame() => city.Engine.Step(OpenCity.Frame);
}
