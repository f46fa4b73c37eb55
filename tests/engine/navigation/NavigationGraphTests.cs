/*
 * Checks which way NavigationGraph finds between two points, which edges a GroundArea closes, and
 * that no way is longer than it must be. The constructor lays a small street with a detour, and
 * most tests walk on it through Path, which turns the points found into text. The tests address
 * nodes by the numbers that AddNode hands out, so the order of adding matters. Rebuild has to
 * follow each change of the nodes, edges or blocked ground before a path is asked for.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public class NavigationGraphTests
{
    readonly NavigationGraph graph = new();

    /// <summary>A street along x with nodes every 10 units, and a way around behind it from x = 10 to x = 30.</summary>
    public NavigationGraphTests()
    {
        // The street gets the nodes 0 to 4 and the detour 5 and 6, so 1 and 3 below are the
        // corners at x = 10 and x = 30.
        Lay(isOneWay: false, new(0, 0, 0), new(10, 0, 0), new(20, 0, 0), new(30, 0, 0), new(40, 0, 0));
        var (left, right) = (graph.AddNode(new(10, 0, 8)), graph.AddNode(new(30, 0, 8)));
        graph.Connect(1, left);
        graph.Connect(left, right);
        graph.Connect(right, 3);
        graph.Rebuild();
    }

    void Lay(bool isOneWay, params Vector3[] points)
    {
        var first = graph.AddNode(points[0]);
        // Counts on AddNode numbering nodes one after another: first + i - 1 is the node before
        // the one just added.
        for (var i = 1; i < points.Length; i++)
            graph.Connect(first + i - 1, graph.AddNode(points[i]), isOneWay);
    }

    string Path(float fromX, float fromZ, float toX, float toZ)
    {
        var path = new List<Vector3>();
        Assert.True(graph.FindPath(new(fromX, 0, fromZ), new(toX, 0, toZ), path));
        return string.Join(" ", path.Select(point => $"{point.X},{point.Z}"));
    }

    [Theory]
    [InlineData(4, -3, 33, -2, "4,-3 4,0 10,0 20,0 30,0 33,0 33,-2")] // joins and leaves the street at the nearest points
    [InlineData(12, 0, 18, 0, "12,0 18,0")] // along one pavement
    [InlineData(10, 0, 30, 0, "10,0 20,0 30,0")] // from corner to corner, without a step on the spot
    [InlineData(12, 6, 28, 6, "12,6 10,6 10,8 28,8 28,6")]
    [InlineData(15, -6, 18, -6, "15,-6 18,-6")] // off the street and near: straight there
    [InlineData(5, 5, 5, 5, "5,5")]
    public void A_walker_takes_the_nearest_way(float fromX, float fromZ, float toX, float toZ, string expected) =>
        Assert.Equal(expected, Path(fromX, fromZ, toX, toZ));

    [Fact]
    public void A_new_building_sends_walkers_around_until_it_is_gone()
    {
        // The ground covers the node at x = 20, which closes both street edges that meet there and
        // leaves the way along z = 8.
        graph.Rebuild(new GroundArea(18, -2, 22, 2));
        Assert.Equal("0,0 10,0 10,8 30,8 30,0 40,0", Path(0, 0, 40, 0));

        graph.Rebuild();
        Assert.Equal("0,0 10,0 20,0 30,0 40,0", Path(0, 0, 40, 0));
    }

    [Fact]
    public void A_goal_out_of_reach_is_approached_as_near_as_possible()
    {
        // This ground cuts the street between x = 20 and 30 and also the detour at z = 8, so x =
        // 20 is the nearest reachable point to the goal.
        graph.Rebuild(new GroundArea(22, -5, 28, 12));

        Assert.Equal("0,0 10,0 20,0", Path(0, 0, 40, 0));
    }

    [Fact]
    public void Cars_keep_to_the_direction_of_their_lane()
    {
        // Clearing starts the numbers at 0 again, which Connect(4, 0) below relies on.
        graph.Clear();
        Lay(isOneWay: true, new(0, 0, 0), new(50, 0, 0), new(50, 0, 10), new(0, 0, 10), new(0, 0, 0.1f));
        graph.Connect(4, 0, isOneWay: true);
        graph.Rebuild();

        Assert.Equal("10,0 30,0", Path(10, 0, 30, 0));
        // The goal lies 20 units behind, but the car has to go round the whole loop: 20 + 10 + 50
        // + 9.9 + 0.1 + 10 = 100 units.
        Assert.Equal("30,0 50,0 50,10 0,10 0,0.1 0,0 10,0", Path(30, 0, 10, 0));
    }

    /// <summary>
    /// The last case passes close to a corner: at z = 10 the line is at x = -0.55, just outside,
    /// although its bounding box touches the area.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 10, 10, true)]
    [InlineData(-5, 5, 15, 5, true)]
    [InlineData(4, 4, 6, 6, true)]
    [InlineData(-5, 0, 15, 0, false)] // along its edge
    [InlineData(-5, 5, -1, 5, false)]
    [InlineData(-6, 0, 0, 11, false)]
    public void An_area_blocks_what_crosses_it(float fromX, float fromZ, float toX, float toZ, bool isCrossed) =>
        Assert.Equal(isCrossed, new GroundArea(0, 0, 10, 10).IsCrossed(new(fromX, 0, fromZ), new(toX, 0, toZ)));

    [Fact]
    public void In_a_city_of_streets_no_way_is_longer_than_the_shortest_of_all()
    {
        const int Width = 12;
        const int Count = Width * Width;
        var random = new Random(5);
        var city = new NavigationGraph();
        // Each corner is scaled by its own factor between 9 and 10, so the blocks differ in length
        // and equal ways are unlikely.
        Vector3[] corners = [.. Enumerable.Range(0, Count).Select(i => new Vector3(i % Width, 0, i / Width) * (9 + random.NextSingle()))];
        var lengths = new float[Count, Count];
        for (var i = 0; i < Count; i++)
        {
            city.AddNode(corners[i]);
            for (var j = 0; j < Count; j++)
                lengths[i, j] = i == j ? 0 : float.PositiveInfinity;
        }

        for (var i = 0; i < Count; i++)
        {
            if (i % Width > 0 && random.Next(4) > 0)
                Connect(i, i - 1);
            if (i >= Width && random.Next(4) > 0)
                Connect(i, i - Width);
        }

        // Floyd-Warshall gives the lengths to compare with. The corner passed through must be the
        // outermost loop, or some ways would be summed up before their parts are final.
        for (var via = 0; via < Count; via++)
            for (var i = 0; i < Count; i++)
                for (var j = 0; j < Count; j++)
                    lengths[i, j] = Math.Min(lengths[i, j], lengths[i, via] + lengths[via, j]);

        city.Rebuild();
        var path = new List<Vector3>();
        for (var i = 0; i < Count; i++)
        {
            var j = random.Next(Count);
            city.FindPath(corners[i], corners[j], path);
            // Random gaps may cut corners off from each other. Their length stays infinite, and
            // such pairs are not compared.
            if (float.IsFinite(lengths[i, j]))
                Assert.Equal(lengths[i, j], path.Zip(path.Skip(1), Vector3.Distance).Sum(), 0.01f);
        }

        void Connect(int i, int j)
        {
            city.Connect(i, j);
            // Set in both directions, as an edge is two-way unless isOneWay is given.
            lengths[i, j] = lengths[j, i] = Vector3.Distance(corners[i], corners[j]);
        }
    }
}
