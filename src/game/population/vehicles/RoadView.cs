using System.Numerics;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A way for cars, from point to point.</summary>
public interface IRoadView
{
    int StartNodeIndex { get; }

    int EndNodeIndex { get; }

    void Initialize();

    void Dispose();

    Vector3 GetPosition(int nodeIndex);

    /// <summary>The points from one to another, both included.</summary>
    List<Vector3> CalculatePath(int startIndex, int endIndex);

    int FindClosestNode(Vector3 point);
}

/// <summary>The points of the way are the objects below this one, in their order.</summary>
public sealed class RoadView : Component, IRoadView
{
    Transform[] nodes = [];

    public int StartNodeIndex => 0;

    public int EndNodeIndex => nodes.Length - 1;

    public void Initialize()
    {
        nodes = [.. Object.Children.Select(child => child.Transform)];
        for (var i = 0; i < nodes.Length; i++)
            nodes[i].Object.Name = $"RoadNode_{i:00}";
    }

    public void Dispose() { }

    public Vector3 GetPosition(int nodeIndex) => (uint)nodeIndex < nodes.Length ? nodes[nodeIndex].Position : Vector3.Zero;

    public List<Vector3> CalculatePath(int startIndex, int endIndex) =>
        [.. Enumerable.Range(startIndex, Math.Max(0, endIndex - startIndex + 1)).Select(GetPosition)];

    public int FindClosestNode(Vector3 point) => nodes.Length == 0
        ? 0
        : Enumerable.Range(0, nodes.Length).MinBy(i => Vector3.DistanceSquared(nodes[i].Position, point));
}
