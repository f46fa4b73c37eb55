using orvanta.coreserver.controllers;

namespace Orvanta.Times;

/// <summary>
/// The city's time of day. It runs faster than real time and is written hhmm: 1230 is half past twelve, a day is 2400.
/// </summary>
public interface ITimeService
{
    /// <summary>The server's clock, in whole seconds.</summary>
    int RealTime { get; }

    int GameTime { get; }

    /// <summary>Lets so many real seconds pass.</summary>
    void Tick(float deltaTime);

    /// <summary>Sets the clock. Who follows it notices with the next <see cref="Tick"/>.</summary>
    void SetGameTime(int unifiedTime);

    void AdvanceGameTime(int gameMinutes);

    string ToReadableGameTime(int gameTime);

    void Register(ITimeScheduled timeScheduled);

    void Unregister(ITimeScheduled timeScheduled);

    int ConvertFromRealDurationToUnifiedDuration(float realDurationInSeconds);

    float ConvertUnifiedDurationToRealSeconds(int unifiedDuration);
}

public interface ITimeEventsListener
{
    void OnGameMinuteElapsed(int unifiedTime);

    void OnGameHourElapsed(int unifiedTime);

    void OnGameDayElapsed(int unifiedTime);
}

/// <summary>Nothing in the studio waits for an hour to strike.</summary>
public sealed class TimeEventsListener : ITimeEventsListener
{
    public void OnGameMinuteElapsed(int unifiedTime) { }

    public void OnGameHourElapsed(int unifiedTime) { }

    public void OnGameDayElapsed(int unifiedTime) { }
}

public interface IServerTimeService
{
    int ServerTimeStamp { get; }
}

public sealed class ServerTimeService(ITimeProvider serverTime) : IServerTimeService
{
    public int ServerTimeStamp => serverTime.Time;
}
