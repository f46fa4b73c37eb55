using System.Numerics;

namespace Orvanta.UnitWalk;

/// <summary>Whether a unit is in the system's list of those on their way.</summary>
enum WalkActivity { None, Walking, Leaving }

/// <summary>Leads one person or car along its way, leg by leg.</summary>
/// <param name="useCurves">Cars go round sharp corners in a bend; people turn on the spot.</param>
public sealed class UnitWalkController(
    PathRequester seeker, INavigationUnit unit, INavigationEventsListener eventsListener, bool useCurves) : IDisposable
{
    /// <summary>Of a unit that came when all slots were taken. It is at its goal at once.</summary>
    public const int NO_JOB_HANDLE = -1;

    /// <summary>Degrees.</summary>
    public const float MIN_ANGLE_FOR_CURVE = 5;

    /// <summary>Meters before and after a corner.</summary>
    public const float CURVE_DISTANCE = 1.4f;

    public const bool ENABLE_CURVE = true;
    public const bool DISABLE_CURVE = false;

    readonly UnitWalkModel _model = new(useCurves);

    UnitWalkSystem _unitWalkSystem = null!;
    Vector3 _lastPointInPath;
    Vector3 _lastDirectionInPath;
    string _pointFromName = "";
    string _pointToName = "";

    public bool IsInitialized { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>The unit's slot in the walk system.</summary>
    public int JobHandle { get; private set; } = NO_JOB_HANDLE;

    public float SpeedForPath => unit.Speed;

    public Transform VisualUnit => unit.Transform;

    internal WalkActivity Activity { get; set; }

    public void Initialize(UnitWalkSystem walkSystem)
    {
        _unitWalkSystem = walkSystem;
        if (JobHandle == NO_JOB_HANDLE)
            JobHandle = walkSystem.AddNewUnit(VisualUnit);
        SetNativeSegment(default);
        _model.ResetSegments();
        seeker.Answered = OnPathCalculationCompleted;
        IsInitialized = true;
    }

    public void Dispose()
    {
        if (!IsInitialized)
            return;
        seeker.Answered = null;
        ForceStopWalk();
        IsInitialized = false;
    }

    /// <summary>Asks for a way and sets out when it is known. A way between two names is asked for only once.</summary>
    public void MoveWithPathfinding(Vector3 fromPoint, Vector3 targetPoint, string from, string to)
    {
        ForceStopWalk();
        (_pointFromName, _pointToName) = (from, to);
        if (from != "" && _unitWalkSystem.GetFromCache(from, to) is { } cached)
            OnPathcompleteFromCache(cached);
        else
            seeker.Request(fromPoint, targetPoint);
    }

    /// <summary>Sets out along these points. Legs that are still to be walked stay before the new ones.</summary>
    public void MoveWithPath(IReadOnlyList<Vector3> pathPoints)
    {
        seeker.Cancel();
        ResolvePath(pathPoints);
        StartWalk();
    }

    /// <summary>Stands still, and drops a path that is still being searched.</summary>
    public void ForceStopWalk()
    {
        seeker.Cancel();
        _unitWalkSystem.RemoveUnitActive(this);
        _model.ResetSegments();
        SetNativeSegment(default);
    }

    public void Pause()
    {
        if (IsPaused)
            return;
        _unitWalkSystem.RemoveUnitActive(this);
        SetNativeSegment(default);
        IsPaused = true;
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        LeaveFromHere();
        _unitWalkSystem.AddUnitActive(this);
    }

    public void ApplyNewSpeed(float newSpeed)
    {
        unit.Speed = newSpeed;
        if (!IsPaused)
            LeaveFromHere();
    }

    /// <summary>Puts the unit at the end of its way.</summary>
    public void FinishInstantly(bool fireEvents)
    {
        unit.Position = _lastPointInPath;
        ForceStopWalk();
        eventsListener.OnNavigationSegmentCompleted(_lastDirectionInPath);
        if (fireEvents)
            eventsListener.OnNavigationCompleted();
    }

    public void SetNativeSegment(in UnitWalkSegment segment)
    {
        if (JobHandle != NO_JOB_HANDLE)
            _unitWalkSystem.SetSegment(JobHandle, segment);
    }

    public UnitWalkSegment GetCurrentSegment() => _model[_model.CurrentReadSegment];

    public UnitWalkSegment GetNextSegment() => _model[_model.CurrentReadSegment + 1];

    /// <summary>Passes to the next leg. The listener hears of it last, since it may send the unit somewhere else.</summary>
    internal void OnSegmentCompleted()
    {
        _model.Advance();
        var next = GetCurrentSegment();
        SetNativeSegment(next);
        if (next.IsLive)
        {
            eventsListener.OnNavigationSegmentCompleted(next.Direction);
            return;
        }
        _unitWalkSystem.RemoveUnitActive(this);
        _model.ResetSegments();
        eventsListener.OnNavigationCompleted();
    }

    void OnPathCalculationCompleted(PathAnswer answer)
    {
        if (answer.Error is { } error)
        {
            VisualUnit.Object.Engine.Log.Error("Failed to calculate pathfinding. \n Error: " + error);
            eventsListener.OnNavigationError(error);
            return;
        }
        ResolvePath(answer.Points);
        if (_pointFromName != "")
            _unitWalkSystem.AddToCache(_pointFromName, _pointToName, _model);
        StartWalk();
    }

    void OnPathcompleteFromCache(UnitWalkModel cacheModel)
    {
        var time = _unitWalkSystem.GetCurrentTime();
        for (var i = 0; cacheModel[i] is { IsLive: true } leg; i++)
        {
            leg.Schedule(time, SpeedForPath);
            _model.Add(leg);
            (time, _lastPointInPath, _lastDirectionInPath) = (leg.EndTime, leg.End, leg.Direction);
        }
        StartWalk();
    }

    void StartWalk()
    {
        if (JobHandle == NO_JOB_HANDLE)
        {
            FinishInstantly(fireEvents: true);
            return;
        }
        IsPaused = false;
        var first = GetCurrentSegment();
        SetNativeSegment(first);
        _unitWalkSystem.AddUnitActive(this);
        eventsListener.OnNavigationSegmentCompleted(first.Direction);
    }

    /// <summary>Gives the rest of the way a new timetable that begins now, where the unit stands.</summary>
    void LeaveFromHere()
    {
        IsPaused = false;
        var time = _unitWalkSystem.GetCurrentTime();
        for (var i = 0; i < UnitWalkModel.MAX_SEGMENTS; i++)
        {
            var leg = _model[_model.CurrentReadSegment + i];
            if (!leg.IsLive)
                break;
            if (i == 0)
                (leg.Start, leg.Displacement) = (unit.Position, leg.End - unit.Position);
            leg.Schedule(time, SpeedForPath);
            _model[_model.CurrentReadSegment + i] = leg;
            time = leg.EndTime;
        }
        SetNativeSegment(GetCurrentSegment());
    }

    void ResolvePath(IReadOnlyList<Vector3> pathPoints)
    {
        if (pathPoints.Count < 2)
        {
            (_lastPointInPath, _lastDirectionInPath) = (unit.Position, Vector3.Zero);
            return;
        }

        var from = unit.Position = pathPoints[0];
        var time = _unitWalkSystem.GetCurrentTime();
        for (var i = 1; i < pathPoints.Count; i++)
        {
            var to = pathPoints[i];
            if (i + 1 < pathPoints.Count && IsSharpCorner(from, to, pathPoints[i + 1]))
            {
                var outTurn = to - DirectionOf(from, to) * CURVE_DISTANCE;
                var inTurn = to + DirectionOf(to, pathPoints[i + 1]) * CURVE_DISTANCE;
                time = AddNewSegment(time, from, outTurn);
                time = AddNewSegment(time, outTurn, inTurn, to);
                from = inTurn;
            }
            else
            {
                time = AddNewSegment(time, from, to);
                from = to;
            }
        }
        _lastPointInPath = pathPoints[pathPoints.Count - 1];
        _lastDirectionInPath = DirectionOf(pathPoints[pathPoints.Count - 2], pathPoints[pathPoints.Count - 1]);
    }

    bool IsSharpCorner(Vector3 from, Vector3 corner, Vector3 next)
    {
        if (!_model.useCurves)
            return false;
        var cosine = Vector3.Dot(DirectionOf(from, corner), DirectionOf(corner, next));
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(cosine, -1, 1))) > MIN_ANGLE_FOR_CURVE;
    }

    /// <summary>Adds a leg that begins at a moment and returns the moment at which it ends.</summary>
    double AddNewSegment(double startTime, Vector3 from, Vector3 to, Vector3? curvePivotPoint = null)
    {
        var segment = new UnitWalkSegment
        {
            inUse = 1,
            isCurve = curvePivotPoint is null ? 0 : 1,
            Start = from,
            End = to,
            Direction = DirectionOf(from, to),
            Displacement = to - from,
            curvePivotPoint = curvePivotPoint ?? Vector3.Zero,
        };
        segment.Schedule(startTime, SpeedForPath);
        if (!_model.Add(segment))
            VisualUnit.Object.Engine.Log.Error("CharacterGameplayModel: Overwriting segments");
        return segment.EndTime;
    }

    /// <summary>Nowhere, for two points that lie on each other.</summary>
    static Vector3 DirectionOf(Vector3 from, Vector3 to) => from == to ? Vector3.Zero : Vector3.Normalize(to - from);
}
