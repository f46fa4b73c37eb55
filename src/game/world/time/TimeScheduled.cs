namespace Orvanta.Times;

/// <summary>From one time of day to a later one; both ends are outside.</summary>
public readonly record struct TimeSchedule(int startTime, int finishTime)
{
    public bool ValidateFinishTime(int finishTime) => startTime < finishTime;

    public bool Contains(int unifiedTime) => startTime < unifiedTime && unifiedTime < finishTime;
}

/// <summary>Something in the city that keeps hours.</summary>
public interface ITimeScheduled
{
    IReadOnlyList<TimeSchedule> Schedule { get; }

    bool IsOnSchedule { get; }

    void Initialize();

    void Dispose();

    void OnTimeScheduleStart(int unifiedTime);

    void OnTimeScheduleFinish(int unifiedTime);
}

/// <summary>Shows one thing during its hours and another one outside of them: a lit window, an empty stall.</summary>
public sealed class KinetraTimeScheduled : Component, ITimeScheduled
{
    public IReadOnlyList<TimeSchedule> Schedule { get; init; } = [];

    public SceneObject? _activeObject { get; init; }

    public SceneObject? _unactiveObject { get; init; }

    public bool IsOnSchedule { get; private set; }

    public void Initialize() { }

    public void Dispose() { }

    public void OnTimeScheduleStart(int unifiedTime) => Switch(true);

    public void OnTimeScheduleFinish(int unifiedTime) => Switch(false);

    void Switch(bool isOn)
    {
        IsOnSchedule = isOn;
        _activeObject?.IsActive = isOn;
        _unactiveObject?.IsActive = !isOn;
    }
}
