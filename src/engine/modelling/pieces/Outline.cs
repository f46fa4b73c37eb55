/*
 * Turns a Skia path into rings of straight lines, from which faces and side walls can both be
 * built. The constructor does the reading: it simplifies the path, measures it, gathers points in
 * current until a ring ends, and winds the rings once all are known. From then on the sign of a
 * ring's area tells solid from hole, which Triangulate relies on to give each solid ring its own
 * holes. Both the merging of close points and the steps in a curve scale with size, so it has to
 * be set before ReadLines runs.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>A vector shape as straight lines: rings run counter-clockwise, holes clockwise.</summary>
sealed class Outline
{
    readonly List<List<Vector2>> rings = [];
    readonly float size;
    List<Vector2> current = [];

    Outline(SKPath shape)
    {
        using var simple = new SKPath();
        var path = shape.Simplify(simple) ? simple : shape;
        size = MathF.Max(path.Bounds.Width, path.Bounds.Height);
        ReadLines(path);
        for (var i = 0; i < rings.Count; i++)
        {
            // Counts the other rings around the first corner: none or two make a solid part, one
            // makes a hole. One corner can speak for its ring as long as rings do not cross.
            // Contains ignores winding, so reversing rings in this loop changes no later count.
            var isHole = rings.Where((ring, other) => other != i && Contains(ring, rings[i][0])).Count() % 2 == 1;
            if (Area(rings[i]) > 0 == isHole)
                rings[i].Reverse();
        }
    }

    public IReadOnlyList<List<Vector2>> Rings => rings;

    public static Outline Of(SKPath shape) => new(shape);

    /// <summary>One set of points and triangles for each separate part of the shape.</summary>
    public IEnumerable<(List<Vector2> Points, List<int> Triangles)> Triangulate()
    {
        foreach (var ring in rings.Where(ring => Area(ring) > 0))
        {
            // A hole goes to the smallest solid ring around it: when an island lies in a hole, a
            // hole in the island is cut from the island only.
            var holes = rings.Where(hole => Area(hole) < 0 && Contains(ring, hole[0]) && !IsInsideSmallerRing(hole, ring));
            yield return Triangulation.Of(ring, holes);
        }
    }

    bool IsInsideSmallerRing(List<Vector2> hole, List<Vector2> ring) =>
        rings.Any(other => other != ring && Area(other) > 0 && Area(other) < Area(ring) && Contains(other, hole[0]));

    void ReadLines(SKPath path)
    {
        var p = new SKPoint[4];
        using var iterator = path.CreateRawIterator();
        for (var verb = iterator.Next(p); verb != SKPathVerb.Done; verb = iterator.Next(p))
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    EndRing();
                    Add(ToVector(p[0]));
                    break;
                case SKPathVerb.Line:
                    Add(ToVector(p[1]));
                    break;
                case SKPathVerb.Quad:
                    AddCurve(ToVector(p[0]), ToVector(p[1]), ToVector(p[2]), 1);
                    break;
                case SKPathVerb.Conic:
                    AddCurve(ToVector(p[0]), ToVector(p[1]), ToVector(p[2]), iterator.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    AddCurve(ToVector(p[0]), ToVector(p[1]), ToVector(p[2]), ToVector(p[3]));
                    break;
                case SKPathVerb.Close:
                    EndRing();
                    break;
            }
        }

        EndRing();
    }

    /// <summary>
    /// Weight 1 makes the divisor (u + t)² = 1, a plain quadratic. A quarter circle from (1, 0) to
    /// (0, 1) around (1, 1) has weight .707, so t = .5 gives .604 / .854 = .707 for x and y.
    /// </summary>
    void AddCurve(Vector2 a, Vector2 b, Vector2 c, float weight)
    {
        var steps = StepsBetween(a, c);
        for (var i = 1; i <= steps; i++)
        {
            float t = i / (float)steps, u = 1 - t, middle = 2 * u * t * weight;
            Add((a * u * u + b * middle + c * t * t) / (u * u + middle + t * t));
        }
    }

    void AddCurve(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        // A cubic can bend twice or end near its start, where the distance says little, hence two
        // extra steps.
        var steps = StepsBetween(a, d) + 2;
        for (var i = 1; i <= steps; i++)
        {
            float t = i / (float)steps, u = 1 - t;
            Add(a * u * u * u + b * 3 * u * u * t + c * 3 * u * t * t + d * t * t * t);
        }
    }

    /// <summary>Large bends stay round, small ones stay cheap.</summary>
    int StepsBetween(Vector2 start, Vector2 end) => (Vector2.Distance(start, end) / size) switch
    {
        > .35f => 6,
        > .1f => 4,
        _ => 2,
    };

    void Add(Vector2 point)
    {
        if (current.Count == 0 || !IsSame(current[^1], point))
            current.Add(point);
    }

    void EndRing()
    {
        // The last corner joins the first by itself, so a repeated one would add an edge without
        // length.
        while (current.Count > 1 && IsSame(current[0], current[^1]))
            current.RemoveAt(current.Count - 1);
        if (current.Count > 2)
            rings.Add(current);
        // Clearing the list instead would empty the ring just stored.
        current = [];
    }

    bool IsSame(Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= size * .002f;

    static Vector2 ToVector(SKPoint point) => new(point.X, point.Y);

    /// <summary>
    /// Positive when counter-clockwise with y upwards: the square (0, 0), (1, 0), (1, 1), (0, 1)
    /// sums to 2 and gives 1.
    /// </summary>
    static float Area(List<Vector2> ring)
    {
        var area = 0f;
        for (var i = 0; i < ring.Count; i++)
            area += Triangulation.Cross(ring[i], ring[(i + 1) % ring.Count]);
        return area / 2;
    }

    static bool Contains(List<Vector2> ring, Vector2 point)
    {
        var isInside = false;
        var previous = ring[^1];
        foreach (var corner in ring)
        {
            // The first test also rules out level edges, so the division never meets a zero.
            var isCrossed = corner.Y > point.Y != previous.Y > point.Y
                && point.X < (previous.X - corner.X) * (point.Y - corner.Y) / (previous.Y - corner.Y) + corner.X;
            isInside ^= isCrossed;
            previous = corner;
        }

        return isInside;
    }
}
