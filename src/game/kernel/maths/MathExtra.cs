using System.Numerics;

namespace Orvanta.Core;

/// <summary>Geometry and small sums that several features share. The y axis points up.</summary>
public static class MathExtra
{
    const int eloEnJuego = 20;
    const float Gravity = -9.81f;

    public static float Angle2D(Camera camera, Vector3 _from, Vector3 _to) => Angle2D(camera, _to - _from);

    /// <summary>The angle between the right of the picture and a direction, in degrees; negative for one that points down.</summary>
    public static float Angle2D(Camera camera, Vector3 _direction)
    {
        var cosine = Vector3.Dot(camera.Right, _direction) / _direction.Length();
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(cosine, -1, 1)));
        return _direction.Y < 0 ? -angle : angle;
    }

    /// <summary>Where a point of one camera's picture is in the world of another: at that one's lens.</summary>
    public static Vector3 _CameraPos2Camera(Camera cameraFrom, Vector3 pos, Camera cameraTo) =>
        cameraTo.RayThrough(cameraFrom.ToScreen(pos)).Origin;

    /// <summary>The way of a jump from one point to another; its top is at half time.</summary>
    public static Vector3 Parabola(Vector3 _start, Vector3 _end, float _height, float _time) =>
        SemiParabola(_start, _end, 4 * _height, _time);

    /// <summary>The same, a quarter as high.</summary>
    public static Vector3 SemiParabola(Vector3 _start, Vector3 _end, float _height, float _time) =>
        Vector3.Lerp(_start, _end, _time) + new Vector3(0, _height * _time - _height * _time * _time, 0);

    /// <summary>The angle in degrees at which something must be thrown to arrive; 0 when it can't.</summary>
    public static float BallisticPath(Vector3 _start, Vector3 _end, float _speed)
    {
        var way = _end - _start;
        var distance = new Vector2(way.X, way.Z).Length();
        var square = _speed * _speed;
        var discriminant = square * square - Gravity * (Gravity * distance * distance + 2 * way.Y * square);
        if (discriminant < 0)
        {
            Debug.EngineLog.Info("No Solution");
            return 0;
        }
        return float.RadiansToDegrees(MathF.Atan((square + MathF.Sqrt(discriminant)) / (distance * Gravity)));
    }

    public static float GetTimeLeftPercentage(DateTime _startDate, DateTime _endDate, DateTime _currentDate) =>
        1 - GetTimeLapsedPercentage(_startDate, _endDate, _currentDate);

    /// <summary>From 0 at the start to 1 at the end; a span without any length is over at once.</summary>
    public static float GetTimeLapsedPercentage(DateTime _startDate, DateTime _endDate, DateTime _currentDate)
    {
        if (_currentDate >= _endDate)
            return 1;
        return _currentDate <= _startDate ? 0 : (float)(_currentDate - _startDate).Ticks / (_endDate - _startDate).Ticks;
    }

    /// <summary>The point between two others that is nearest to a third.</summary>
    public static Vector3 PuntoCercanoEnLinea(Vector3 vA, Vector3 vB, Vector3 vPoint)
    {
        var way = vB - vA;
        return way == Vector3.Zero ? vA : vA + way * Math.Clamp(Vector3.Dot(vPoint - vA, way) / way.LengthSquared(), 0, 1);
    }

    /// <summary>The place in the drawing order of something that stands at this height of the picture.</summary>
    public static int getSortingOrder(float positionY) => 10000 - (int)(positionY * 100);

    public static int getSortingOrderBase(Vector3 position, float heightSprite) => getSortingOrder(position.Y - heightSprite);

    /// <summary>The same direction as <paramref name="nuevo"/>, written so that turning there takes the short way.</summary>
    public static float AnguloMasCercano(float actual, float nuevo)
    {
        var distance = Math.Abs(actual - nuevo);
        if (Math.Abs(nuevo - 360 - actual) < distance)
            return nuevo - 360;
        return Math.Abs(nuevo + 360 - actual) < distance ? nuevo + 360 : nuevo;
    }

    /// <summary>What the player wins, and what they lose, against an opponent.</summary>
    public static int[] EloCalculator(int _localPlayerElo, int _opponentElo)
    {
        var expected = 1 / (MathF.Pow(10, (_opponentElo - _localPlayerElo) / 400f) + 1);
        int[] points = [(int)((1 - expected) * eloEnJuego), (int)(expected * eloEnJuego)];
        if (points[0] + points[1] < eloEnJuego)
            points[_opponentElo < _localPlayerElo ? 0 : 1]++;
        return points;
    }

    /// <summary>Where a ray reaches a level plane.</summary>
    public static Vector3 GetPointInPlane(Ray ray, Plane plane) =>
        ray.Origin - ray.Direction * ((ray.Origin.Y - plane.Normal.Y * plane.D) / ray.Direction.Y);

    public static Vector3 GetPointInPlane(Camera camera, Vector2 point, Plane plane) => GetPointInPlane(camera.RayThrough(point), plane);

    /// <summary>The middle of a polygon whose corners are listed clockwise; (0, 0) for any other.</summary>
    public static Vector2 GetCentroid(IReadOnlyList<Vector2> poly)
    {
        var (area, sum) = (0f, Vector2.Zero);
        foreach (var (corner, before) in Sides(poly))
        {
            var cross = corner.X * before.Y - before.X * corner.Y;
            area += cross;
            sum += cross * (corner + before);
        }
        return area < 1e-7f ? Vector2.Zero : sum / (3 * area);
    }

    public static bool PolyContainsPoint(IReadOnlyList<Vector2> polyPoints, Vector2 p)
    {
        var isInside = false;
        foreach (var (corner, before) in Sides(polyPoints))
            if (p.Y >= corner.Y != p.Y >= before.Y
                && p.X < (before.X - corner.X) * (p.Y - corner.Y) / (before.Y - corner.Y) + corner.X)
                isInside = !isInside;
        return isInside;
    }

    public static bool LineToLineIntersection(
        Vector3 pointA, Vector3 directionA, Vector3 pointB, Vector3 directionB, out Vector3 intersectionPoint)
    {
        var between = pointB - pointA;
        var normal = Vector3.Cross(directionA, directionB);
        var isCrossing = Math.Abs(Vector3.Dot(between, normal)) < 0.0001f && normal.LengthSquared() > 0.0001f;
        intersectionPoint = isCrossing
            ? pointA + directionA * (Vector3.Dot(Vector3.Cross(between, directionB), normal) / normal.LengthSquared())
            : Vector3.Zero;
        return isCrossing;
    }

    /// <summary>Counts outwards from the middle, which comes twice, until the lower end is reached.</summary>
    public static IEnumerable<int> NumbersFromCenterToEdge(int start, int end)
    {
        var (left, right) = ((start + end) / 2, (start + end) / 2);
        while (left >= start)
        {
            yield return left--;
            if (right <= end)
                yield return right++;
        }
    }

    static IEnumerable<(Vector2 Corner, Vector2 Before)> Sides(IReadOnlyList<Vector2> polygon)
    {
        for (var i = 0; i < polygon.Count; i++)
            yield return (polygon[i], polygon[i == 0 ? ^1 : i - 1]);
    }
}
