using System.Numerics;

namespace Orvanta.Engine;

/// <summary>The result of a path request: the points, or an error. The list of points is reused by the next answer, to anybody.</summary>
public readonly record struct PathAnswer(IReadOnlyList<Vector3> Points, string? Error);

/// <summary>Requests paths for one walker or car, one at a time.</summary>
public sealed class PathRequester(PathFinder finder, NavigationGraph graph)
{
    Vector3 start;
    Vector3 goal;
    bool isQueued;

    /// <summary>The callback for the answer, called in a later frame.</summary>
    public Action<PathAnswer>? Answered { get; set; }

    /// <summary>Whether an answer is still to come.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>Requests the path between two points, replacing a pending request.</summary>
    public void Request(Vector3 from, Vector3 to)
    {
        (start, goal, IsWaiting) = (from, to, true);
        if (isQueued)
            return;

        isQueued = true;
        finder.Enqueue(this);
    }

    public void Cancel() => IsWaiting = false;

    internal void Answer(List<Vector3> points)
    {
        isQueued = false;
        if (!IsWaiting)
            return;

        IsWaiting = false;
        var isFound = graph.FindPath(start, goal, points);
        Answered?.Invoke(new PathAnswer(points, isFound ? null : "There is no way to go on."));
    }
}
