using System.Numerics;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The arc of a token: a cubic curve from <paramref name="a"/> to <paramref name="d"/>.</summary>
/// <param name="a">The start.</param>
/// <param name="b">The first control point.</param>
/// <param name="c">The second control point.</param>
/// <param name="d">The end.</param>
/// <param name="totalDistance">Its length, measured in straight steps.</param>
/// <param name="peak">The height of its highest point.</param>
public readonly record struct BezierData(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float totalDistance, float peak)
{
    const int Samples = 25;

    /// <summary>The control points are given as parts of the straight way: x along it, y above it.</summary>
    public static BezierData Between(Vector3 start, Vector3 end, Vector2 firstControl, Vector2 secondControl)
    {
        var way = end - start;
        var arc = new BezierData(start, Place(firstControl), Place(secondControl), end, totalDistance: 0, peak: start.Y);
        var previous = start;
        for (var sample = 1; sample < Samples; sample++)
        {
            var point = arc.Bezier3((float)sample / Samples);
            arc = arc with { totalDistance = arc.totalDistance + Vector3.Distance(previous, point), peak = Math.Max(arc.peak, point.Y) };
            previous = point;
        }
        return arc;

        Vector3 Place(Vector2 control) => start + way * control.X + Vector3.UnitY * way.Length() * control.Y;
    }

    /// <summary>Where something is that has come so far; before the start and beyond the end it stands still.</summary>
    public Vector3 PointAt(float distance) => Bezier3(totalDistance > 0 ? Math.Clamp(distance / totalDistance, 0, 1) : 1);

    /// <param name="t">0 at the start, 1 at the end.</param>
    Vector3 Bezier3(float t) => a + 3 * t * (b - a) + 3 * t * t * (a - 2 * b + c) + t * t * t * (d - 3 * c + 3 * b - a);
}
