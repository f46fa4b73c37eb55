using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A finished model: corners and the triangles between them. It never changes, so everyone may share it.</summary>
public sealed class Mesh
{
    /// <summary>Marks the ground below a lamp; the first of its sizes tells how far the light reaches.</summary>
    public const string LampPool = "lamp pool";

    readonly MeshVertex[] vertices;
    readonly ushort[] indices;

    public Mesh(MeshVertex[] vertices, ushort[] indices)
    {
        this.vertices = vertices;
        this.indices = indices;
        if (vertices.Length == 0)
            return;

        Min = Max = vertices[0].Position;
        foreach (var vertex in vertices)
        {
            Min = Vector3.Min(Min, vertex.Position);
            Max = Vector3.Max(Max, vertex.Position);
            Radius = MathF.Max(Radius, vertex.Position.Length());
        }
    }

    public ReadOnlySpan<MeshVertex> Vertices => vertices;

    /// <summary>Three for each triangle, counter-clockwise seen from outside.</summary>
    public ReadOnlySpan<ushort> Indices => indices;

    /// <summary>Places for things that aren't part of the model itself.</summary>
    public MeshMark[] Marks { get; init; } = [];

    /// <summary>Where the lamps of a copy throw a pool of light on the ground, and how far.</summary>
    public IEnumerable<(Vector3 Middle, float Reach)> LampPoolsAt(Placement place) =>
        Marks.Where(mark => mark.Name == LampPool).Select(mark => (place.Move(mark.Position), mark.Size.X * place.Scale));

    /// <summary>Lowest corner of the box around the model.</summary>
    public Vector3 Min { get; }

    /// <summary>Highest corner of the box around the model.</summary>
    public Vector3 Max { get; }

    /// <summary>Farthest corner from the model's origin, whichever way it is turned.</summary>
    public float Radius { get; }

    /// <summary>
    /// The triangles with those that face <paramref name="towardsEye"/> first, and how many indices these are.
    /// The lot's camera never turns, so the rest of a standing model is only needed for its shadow. What faces the eye is drawn from
    /// near to far, since what is hidden by then costs little; but in runs, since neighbors share their corners.
    /// </summary>
    public (ushort[] Indices, int Facing) SortedTowards(Vector3 towardsEye)
    {
        const float perspectiveMargin = -.36f;
        const int run = 16 * 3;
        List<ushort> facing = [], turnedAway = [];
        for (var i = 0; i < indices.Length; i += 3)
        {
            var a = vertices[indices[i]].Position;
            var normal = Vector3.Cross(vertices[indices[i + 1]].Position - a, vertices[indices[i + 2]].Position - a);
            var isFacing = Vector3.Dot(normal, towardsEye) > perspectiveMargin * normal.Length();
            (isFacing ? facing : turnedAway).AddRange(indices.AsSpan(i, 3));
        }

        var fromNearToFar = facing.Chunk(run)
            .OrderByDescending(corners => corners.Average(corner => Vector3.Dot(vertices[corner].Position, towardsEye)));
        return ([.. fromNearToFar.SelectMany(corners => corners), .. turnedAway], facing.Count);
    }
}

/// <summary>A place on a model for something else, with the room and the color that suit it.</summary>
public readonly record struct MeshMark(string Name, Vector3 Position, Vector3 Size, Paint Paint);
