using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>
/// Where one can go: pavements, zebra crossings and forecourts for people, or lanes for cars. It is laid out node by node;
/// what has been laid and what is blocked counts from the next <see cref="Rebuild"/> on.
/// </summary>
public sealed class NavigationGraph
{
    readonly List<Vector3> nodes = [];
    readonly List<(int From, int To, bool IsOneWay)> laid = [];
    readonly PathSearch search;

    Link[] links = [];
    int[] firstLinks = [0];

    public NavigationGraph() => search = new PathSearch(this);

    /// <summary>The ways that are free.</summary>
    internal Way[] Ways { get; private set; } = [];

    internal ReadOnlySpan<Vector3> Nodes => CollectionsMarshal.AsSpan(nodes);

    /// <summary>Adds a point at which ways meet, and returns its number.</summary>
    public int AddNode(Vector3 position)
    {
        nodes.Add(position);
        return nodes.Count - 1;
    }

    /// <summary>Lays a straight way between two nodes.</summary>
    public void Connect(int from, int to, bool isOneWay = false) => laid.Add((from, to, isOneWay));

    /// <summary>Forgets everything, for another city.</summary>
    public void Clear()
    {
        nodes.Clear();
        laid.Clear();
        Rebuild();
    }

    /// <summary>Opens all ways except those that cross a blocked area.</summary>
    public void Rebuild(params IEnumerable<GroundArea> blocked)
    {
        GroundArea[] areas = [.. blocked];
        Ways =
        [
            .. from way in laid
               where !areas.Any(area => area.IsCrossed(nodes[way.From], nodes[way.To]))
               select new Way(way.From, way.To, way.IsOneWay, nodes[way.From], nodes[way.To] - nodes[way.From])
        ];

        var outgoing = Ways.Select(way => (way.From, Link: new Link(way.To, way.Length)))
            .Concat(Ways.Where(way => !way.IsOneWay).Select(way => (From: way.To, Link: new Link(way.From, way.Length))))
            .ToLookup(way => way.From, way => way.Link);
        links = [.. Enumerable.Range(0, nodes.Count).SelectMany(node => outgoing[node])];
        firstLinks = new int[nodes.Count + 1];
        for (var node = 0; node < nodes.Count; node++)
            firstLinks[node + 1] = firstLinks[node] + outgoing[node].Count();
    }

    /// <summary>
    /// Writes the shortest way between two points into <paramref name="path"/>, both ends included. Off the graph it goes straight
    /// to the nearest way; to a goal that cannot be reached it leads as near as possible. False when there is no way at all.
    /// </summary>
    public bool FindPath(Vector3 start, Vector3 goal, List<Vector3> path) => search.Find(start, goal, path);

    internal ReadOnlySpan<Link> LinksOf(int node) => links.AsSpan(firstLinks[node]..firstLinks[node + 1]);
}
