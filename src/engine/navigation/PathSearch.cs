using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Finds the shortest path through a graph. Its buffers are reused, so that searching allocates nothing.</summary>
sealed class PathSearch(NavigationGraph graph)
{
    const int Entry = -1;
    const float SamePlace = 0.01f;

    readonly PriorityQueue<int, float> open = new();
    readonly Stack<int> passed = [];

    Visit[] visits = [];
    int number;
    Spot exit;

    /// <summary>The goal counts as one more node, behind those of the graph.</summary>
    int Goal => graph.Nodes.Length;

    public bool Find(Vector3 start, Vector3 goal, List<Vector3> path)
    {
        path.Clear();
        if (Nearest(start) is not { } entry || Nearest(goal) is not { } nearest)
            return false;

        path.Add(start);
        if (Vector3.Distance(start, goal) > Vector3.Distance(start, entry.Point) + Vector3.Distance(goal, nearest.Point))
        {
            var isReachable = Search(entry, nearest);
            if (!isReachable)
                Search(entry, Nearest(goal, onlyVisited: true) ?? entry);

            Trace(entry, path);
            if (!isReachable)
                return true;
        }

        Add(goal, path);
        return true;
    }

    /// <summary>The nearest point on any way, or on those that the last search came to.</summary>
    Spot? Nearest(Vector3 point, bool onlyVisited = false)
    {
        Spot? nearest = null;
        var shortest = float.MaxValue;
        foreach (ref readonly var way in graph.Ways.AsSpan())
        {
            var candidate = way.Nearest(point);
            var distance = Vector3.DistanceSquared(point, candidate);
            if (distance < shortest && (!onlyVisited || visits[way.From].Search == number))
                (nearest, shortest) = (new Spot(way, candidate), distance);
        }

        return nearest;
    }

    bool Search(Spot entry, Spot target)
    {
        number++;
        exit = target;
        open.Clear();
        if (visits.Length <= Goal)
            Array.Resize(ref visits, Goal + 1);

        if (entry.LeadsTo(exit))
            Reach(Goal, Entry, Vector3.Distance(entry.Point, exit.Point));
        Reach(entry.Way.To, Entry, entry.DistanceTo(graph.Nodes[entry.Way.To]));
        if (!entry.Way.IsOneWay)
            Reach(entry.Way.From, Entry, entry.DistanceTo(graph.Nodes[entry.Way.From]));

        while (open.TryDequeue(out var node, out _))
        {
            if (node == Goal)
                return true;
            if (!visits[node].IsDone)
                GoOnFrom(node);
        }

        return false;
    }

    void GoOnFrom(int node)
    {
        visits[node].IsDone = true;
        var cost = visits[node].Cost;
        foreach (var link in graph.LinksOf(node))
            Reach(link.To, node, cost + link.Length);

        if (node == exit.Way.From || (node == exit.Way.To && !exit.Way.IsOneWay))
            Reach(Goal, node, cost + exit.DistanceTo(graph.Nodes[node]));
    }

    void Reach(int node, int from, float cost)
    {
        ref var visit = ref visits[node];
        if (visit.Search == number && visit.Cost <= cost)
            return;

        visit = new Visit { Search = number, From = from, Cost = cost };
        open.Enqueue(node, node == Goal ? cost : cost + exit.DistanceTo(graph.Nodes[node]));
    }

    /// <summary>Writes down the way that the last search found.</summary>
    void Trace(Spot entry, List<Vector3> path)
    {
        for (var node = visits[Goal].From; node != Entry; node = visits[node].From)
            passed.Push(node);

        Add(entry.Point, path);
        while (passed.TryPop(out var node))
            Add(graph.Nodes[node], path);
        Add(exit.Point, path);
    }

    /// <summary>Adds a point. One that lies on the last takes its place, for nobody can walk or face a step of no length.</summary>
    static void Add(Vector3 point, List<Vector3> path)
    {
        if (Vector3.DistanceSquared(point, path[^1]) > SamePlace * SamePlace)
            path.Add(point);
        else if (path.Count > 1)
            path[^1] = point;
    }

    /// <summary>A point on a way.</summary>
    readonly record struct Spot(Way Way, Vector3 Point)
    {
        public float DistanceTo(Vector3 point) => Vector3.Distance(Point, point);

        /// <summary>Whether one gets to another spot without leaving this way.</summary>
        public bool LeadsTo(Spot other) =>
            Way == other.Way && (!Way.IsOneWay || Vector3.Dot(other.Point - Point, Way.Step) >= 0);
    }

    /// <summary>The search state of a node; entries from earlier searches are recognized by their search number.</summary>
    struct Visit
    {
        public int Search;
        public int From;
        public float Cost;
        public bool IsDone;
    }
}
