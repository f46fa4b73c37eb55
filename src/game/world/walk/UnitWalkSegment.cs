using System.Numerics;

namespace Orvanta.UnitWalk;

/// <summary>One leg of a walk, with its timetable: where somebody is on it follows from the clock alone.</summary>
public struct UnitWalkSegment
{
    /// <summary>1 for a leg that somebody is on or will be, 0 for none.</summary>
    public int inUse;

    /// <summary>1 for a bend around <see cref="curvePivotPoint"/>, 0 for a straight line.</summary>
    public int isCurve;

    public double StartTime;
    public Vector3 Start;
    public Vector3 Direction;
    public Vector3 End;
    public Vector3 curvePivotPoint;
    public double EndTime;
    public double MaxTimeToReachEnd;
    public Vector3 Displacement;

    public readonly bool IsLive => inUse > 0;

    /// <summary>The place on the straight line between both ends.</summary>
    public readonly Vector3 GetPositionAt(double time) => Start + Displacement * GetShareAt(time);

    /// <summary>How much of the leg is done, 0 to 1. One that takes no time has never begun.</summary>
    public readonly float GetShareAt(double time)
    {
        if (time < StartTime || !(MaxTimeToReachEnd > 0))
            return 0;
        return time > EndTime ? 1 : (float)((time - StartTime) / MaxTimeToReachEnd);
    }

    /// <summary>The place on the bend and the direction in which one looks there.</summary>
    public readonly (Vector3 Position, Vector3 Tangent) GetCurveAt(double time)
    {
        var share = GetShareAt(time);
        Vector3 toPivot = curvePivotPoint - Start, fromPivot = End - curvePivotPoint;
        var rest = 1 - share;
        var position = rest * rest * Start + 2 * share * rest * curvePivotPoint + share * share * End;
        return (position, 2 * rest * toPivot + 2 * share * fromPivot);
    }

    /// <summary>Gives the leg another timetable, for a unit that leaves its start at a moment.</summary>
    public void Schedule(double startTime, float speed)
    {
        StartTime = startTime;
        MaxTimeToReachEnd = Displacement.Length() / speed;
        EndTime = startTime + MaxTimeToReachEnd;
    }
}
