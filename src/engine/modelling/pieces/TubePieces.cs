/*
 * Sweeps a ring of vertices along a line of points and joins neighboring rings into a skin. Tube
 * first lays one ring per point through AddRing, then links them by index, so the rings must be
 * numbered without gaps. When closed, AddEnd puts a flat disc with its own vertices on both ends.
 * Bar is a tube of two points with open ends.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Round bars, straight or along a bent line.</summary>
public static class TubePieces
{
    public static void Bar(this MeshBuilder mesh, Vector3 from, Vector3 to, float radius, Paint paint, int sides = 4) =>
        mesh.Tube([from, to], radius, paint, sides, isClosed: false);

    /// <summary>Follows a line of points, thinning out towards <paramref name="endRadius"/>.</summary>
    public static void Tube(
        this MeshBuilder mesh, ReadOnlySpan<Vector3> line, float radius, Paint paint, int sides = 7,
        float? endRadius = null, bool isClosed = true)
    {
        var first = mesh.VertexCount;
        for (var i = 0; i < line.Length; i++)
        {
            // Inner points aim from the previous point to the next, which tilts the ring into the
            // bend: (0, 0, 0), (1, 0, 0), (1, 1, 0) give 45 degrees at the middle one. Those two
            // points must differ, or there is no direction to normalize.
            var direction = Vector3.Normalize(line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)]);
            // Thins by point number and not by distance; the line needs at least two points, or
            // this divides zero by zero.
            var thickness = float.Lerp(radius, endRadius ?? radius, i / (line.Length - 1f));
            AddRing(mesh, line[i], direction, thickness, paint, sides, null);
        }

        for (var i = 0; i < line.Length - 1; i++)
        {
            for (var side = 0; side < sides; side++)
            {
                var corner = first + i * (sides + 1) + side;
                var next = corner + sides + 1;
                mesh.Triangle(corner, next + 1, corner + 1);
                mesh.Triangle(corner, next, next + 1);
            }
        }

        if (!isClosed)
            return;
        AddEnd(mesh, line[0], line[0] - line[1], radius, paint, sides);
        AddEnd(mesh, line[^1], line[^1] - line[^2], endRadius ?? radius, paint, sides);
    }

    static void AddEnd(MeshBuilder mesh, Vector3 center, Vector3 outwards, float radius, Paint paint, int sides)
    {
        outwards = Vector3.Normalize(outwards);
        var middle = mesh.Add(center, outwards, paint);
        AddRing(mesh, center, outwards, radius, paint, sides, outwards);
        // The ring turns with its direction, so this one order faces outwards at both ends.
        for (var side = 1; side <= sides; side++)
            mesh.Triangle(middle, middle + side + 1, middle + side);
    }

    static void AddRing(
        MeshBuilder mesh, Vector3 center, Vector3 direction, float radius, Paint paint, int sides, Vector3? flatNormal)
    {
        // A direction close to vertical has almost no cross product with y, so x takes its place.
        // The direction must have length 1 for this test and for up to have length 1.
        var across = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) > .95f ? Vector3.UnitX : Vector3.UnitY));
        var up = Vector3.Cross(across, direction);
        for (var side = 0; side <= sides; side++)
        {
            var (sine, cosine) = MathF.SinCos(side * MathF.Tau / sides);
            var outwards = across * cosine + up * sine;
            mesh.Add(center + outwards * radius, flatNormal ?? outwards, paint);
        }
    }
}
