/*
 * Measures path finding on a regular street grid of 40 by 25 corners, 10 apart. Lay joins the
 * corners to their neighbours and then calls Rebuild, so FindPath searches a graph that already
 * knows the ground areas. All random places come from one generator with a fixed seed.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>Ways across a city of a thousand corners, beside merely looking at every corner once.</summary>
[MemoryDiagnoser]
public class PathBenchmarks
{
    const int Width = 40;
    const int Depth = 25;
    const float Block = 10;

    readonly NavigationGraph graph = new();
    readonly Vector3[] corners = new Vector3[Width * Depth];
    readonly List<Vector3> path = [];
    readonly Random random = new(1);

    [GlobalSetup]
    public void Lay()
    {
        for (var i = 0; i < corners.Length; i++)
        {
            // Corner 41 lies in column 1 of row 1, at (10, 0, 10), and is joined to 40 on its left
            // and to 1 in the row before. Both have lower numbers, so they are already in the
            // graph.
            corners[i] = new Vector3(i % Width * Block, 0, i / Width * Block);
            graph.AddNode(corners[i]);
            if (i % Width > 0)
                graph.Connect(i, i - 1);
            if (i >= Width)
                graph.Connect(i, i - Width);
        }

        Rebuild();
    }

    [Benchmark(Baseline = true)]
    public float LookAtEveryCorner()
    {
        var place = Anywhere();
        var nearest = float.MaxValue;
        foreach (var corner in corners)
            nearest = Math.Min(nearest, Vector3.Distance(place, corner));
        return nearest;
    }

    [Benchmark]
    public bool FindPath() => graph.FindPath(Anywhere(), Anywhere(), path);

    /// <summary>
    /// Thirty squares, 8 on a side, in a diagonal line from (0, 0) to (377, 232).
    /// </summary>
    [Benchmark]
    public void Rebuild() => graph.Rebuild(Enumerable.Range(0, 30).Select(i => new GroundArea(i * 13, i * 8, i * 13 + 8, i * 8 + 8)));

    Vector3 Anywhere() => new(random.NextSingle() * Width * Block, 0, random.NextSingle() * Depth * Block);
}
