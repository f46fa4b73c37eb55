using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Cuts a flat ring with holes into triangles, ear by ear.</summary>
static class Triangulation
{
    public static (List<Vector2> Points, List<int> Triangles) Of(List<Vector2> ring, IEnumerable<List<Vector2>> holes)
    {
        List<Vector2> points = [.. ring];
        foreach (var hole in holes.OrderByDescending(hole => hole.Max(point => point.X)))
            Join(points, hole);
        return (points, CutEars(points));
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Makes the hole part of the ring by a cut from its rightmost point to the nearest point in sight.</summary>
    static void Join(List<Vector2> ring, List<Vector2> hole)
    {
        var start = Enumerable.Range(0, hole.Count).MaxBy(i => hole[i].X);
        var from = hole[start];
        var bridge = Enumerable.Range(0, ring.Count)
            .OrderBy(i => Vector2.DistanceSquared(ring[i], from))
            .FirstOrDefault(i => LooksInto(ring, i, from) && !IsCrossed(ring, from, ring[i]) && !IsCrossed(hole, from, ring[i]), -1);
        if (bridge < 0)
            return;
        ring.InsertRange(bridge + 1, [.. hole[start..], .. hole[..(start + 1)], ring[bridge]]);
    }

    /// <summary>
    /// True when a line from a corner towards the point starts inside the ring. Where an earlier hole was joined, two corners
    /// share a place, and only one of them does.
    /// </summary>
    static bool LooksInto(List<Vector2> ring, int corner, Vector2 point)
    {
        Vector2 previous = ring[(corner + ring.Count - 1) % ring.Count], here = ring[corner], next = ring[(corner + 1) % ring.Count];
        bool isLeftOfNext = Side(here, next, point) > 0, isRightOfPrevious = Side(here, point, previous) > 0;
        return Side(previous, here, next) > 0 ? isLeftOfNext && isRightOfPrevious : isLeftOfNext || isRightOfPrevious;
    }

    static bool IsCrossed(List<Vector2> ring, Vector2 from, Vector2 to)
    {
        for (var i = 0; i < ring.Count; i++)
        {
            Vector2 a = ring[i], b = ring[(i + 1) % ring.Count];
            if (Side(from, to, a) * Side(from, to, b) < 0 && Side(a, b, from) * Side(a, b, to) < 0)
                return true;
        }

        return false;
    }

    static List<int> CutEars(List<Vector2> points)
    {
        List<int> triangles = [], left = [.. Enumerable.Range(0, points.Count)];
        while (left.Count > 3)
        {
            var corner = 0;
            while (corner < left.Count && !IsEar(points, left, corner))
                corner++;

            // Without an ear, all that is left lies on a line: dropping any corner loses nothing to see.
            if (corner == left.Count)
            {
                left.RemoveAt(0);
                continue;
            }

            triangles.AddRange([left[(corner + left.Count - 1) % left.Count], left[corner], left[(corner + 1) % left.Count]]);
            left.RemoveAt(corner);
        }

        triangles.AddRange(left);
        return triangles;
    }

    static bool IsEar(List<Vector2> points, List<int> left, int position)
    {
        Vector2 a = points[left[(position + left.Count - 1) % left.Count]], b = points[left[position]];
        var c = points[left[(position + 1) % left.Count]];
        if (Side(a, b, c) <= 1e-9f)
            return false;

        foreach (var other in left)
        {
            var point = points[other];
            var isOwnCorner = point == a || point == b || point == c;
            if (!isOwnCorner && Side(a, b, point) >= 0 && Side(b, c, point) >= 0 && Side(c, a, point) >= 0)
                return false;
        }

        return true;
    }

    /// <summary>Above 0 when the point is left of the line from a to b.</summary>
    static float Side(Vector2 a, Vector2 b, Vector2 point) => Cross(b - a, point - a);
}
