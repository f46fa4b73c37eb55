namespace Orvanta.UnitWalk;

/// <summary>
/// Moves everybody who walks or drives through the city. A walk is worked out once, as legs with a timetable; from then on the
/// only question is who has come to the end of a leg.
/// </summary>
public sealed class UnitWalkSystem
{
    public const int MAX_SIMULATENOUS_PEOPLE = 2500;

    /// <summary>The current leg of the unit in each slot.</summary>
    readonly UnitWalkSegment[] _segments = new UnitWalkSegment[MAX_SIMULATENOUS_PEOPLE];

    readonly Transform[] _transforms = new Transform[MAX_SIMULATENOUS_PEOPLE];
    readonly List<UnitWalkController> _activeUnits = [];
    readonly UnitWalkCache _unitWalkCache;
    readonly UnitWalkJob job;
    readonly EngineLog log;

    int _segmentAssignedCounter;
    double _currentTime;

    public UnitWalkSystem(IPreferences preferences, EngineLog log)
    {
        this.log = log;
        _unitWalkCache = new UnitWalkCache(preferences);
        job = new UnitWalkJob(_transforms);
    }

    public bool CanCreateMoreUnits => _segmentAssignedCounter < MAX_SIMULATENOUS_PEOPLE;

    public void Initialize(double startTime) => _currentTime = startTime;

    /// <summary>Hands out the next slot. Nobody gives one back: views keep theirs from one person to the next.</summary>
    public int AddNewUnit(Transform visual)
    {
        if (!CanCreateMoreUnits)
        {
            log.Error("MAX SIMULTANEOUS PEOPLE achieved. It's impossible to create more");
            return UnitWalkController.NO_JOB_HANDLE;
        }
        _transforms[_segmentAssignedCounter] = visual;
        return _segmentAssignedCounter++;
    }

    public void AddUnitActive(UnitWalkController unit)
    {
        if (unit.Activity == WalkActivity.None)
            _activeUnits.Add(unit);
        unit.Activity = WalkActivity.Walking;
    }

    /// <summary>The unit leaves the list at the end of the next <see cref="ProcessEvents"/>, unless it walks again by then.</summary>
    public void RemoveUnitActive(UnitWalkController unit)
    {
        if (unit.Activity == WalkActivity.Walking)
            unit.Activity = WalkActivity.Leaving;
    }

    public bool IsUnitActiveOrPending(UnitWalkController unit) => unit.Activity != WalkActivity.None;

    /// <summary>Whether anybody will be there between two moments, in seconds from now, by going straight on.</summary>
    public bool WillAnybodyBeIn(GroundArea area, float from, float until)
    {
        foreach (ref readonly var segment in _segments.AsSpan(0, _segmentAssignedCounter))
        {
            if (!area.IsInLine(segment.Start, segment.Displacement) || !segment.IsLive)
                continue;
            var place = segment.GetPositionAt(_currentTime);
            var speed = segment.Displacement / (float)segment.MaxTimeToReachEnd;
            if (area.IsCrossed(place + speed * from, place + speed * until))
                return true;
        }
        return false;
    }

    /// <summary>Moves everybody to where the job of the last frame has found them.</summary>
    public void EndJob() => job.Complete();

    /// <summary>Tells everybody who has come to the end of a leg. Whoever sets out meanwhile has their turn in the next frame.</summary>
    public void ProcessEvents()
    {
        var count = _activeUnits.Count;
        for (var i = 0; i < count; i++)
        {
            var unit = _activeUnits[i];
            if (unit.Activity == WalkActivity.Walking && _segments[unit.JobHandle].EndTime < _currentTime)
                unit.OnSegmentCompleted();
        }
        DismissLeaving();
    }

    public void StartJob(float deltaTime)
    {
        _currentTime += deltaTime;
        job.Schedule(_segments.AsSpan(0, _segmentAssignedCounter), _currentTime);
    }

    /// <summary>Stops everybody on the spot.</summary>
    public void Reset()
    {
        foreach (var unit in _activeUnits)
            unit.ForceStopWalk();
        DismissLeaving();
    }

    /// <summary>Lets go of the threads that may still be at work.</summary>
    public void Finish() => EndJob();

    public UnitWalkSegment GetSegment(int handle) => _segments[handle];

    public void SetSegment(int handle, in UnitWalkSegment segment)
    {
        _segments[handle] = segment;
        job.Overrule(handle);
    }

    public double GetCurrentTime() => _currentTime;

    public UnitWalkModel? GetFromCache(string from, string to) => _unitWalkCache.GetFromCache(from, to);

    public void AddToCache(string from, string to, UnitWalkModel model) => _unitWalkCache.AddToCache(from, to, model);

    void DismissLeaving() => _activeUnits.RemoveAll(static unit =>
    {
        if (unit.Activity != WalkActivity.Leaving)
            return false;
        unit.Activity = WalkActivity.None;
        return true;
    });
}
