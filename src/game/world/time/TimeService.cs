/*
 * Runs the city's clock, which turns real frame time into game days, hours and minutes. Tick moves
 * one running total of game seconds forward, derives the calendar from it, then starts or finishes
 * registered elements and tells the listener what changed. The conversions use the same rate, so
 * durations agree with the clock. Server time is only passed through and does not drive the game
 * clock.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Times;

public sealed partial class TimeService(
    TimeService.Settings settings, IServerTimeService serverTime, ITimeEventsListener listener, ICallGeoIp geoIp,
    World world) : ITimeService
{
    readonly List<ITimeScheduled> timeScheduledElements = [];
    /// <summary>
    /// Game seconds per real second: at 15 real seconds for a game hour, 3600 / 15 = 240.
    /// </summary>
    readonly float realTimeToGameTimeFactor = (float)SECONDS_IN_HOUR / settings.realSecondsForGameHour;
    /// <summary>
    /// Game seconds over all days, not wrapped at midnight; Tick derives Day, Hour and Minutes from
    /// it.
    /// </summary>
    double daySecondsElapsed;

    public int RealTime => serverTime.ServerTimeStamp;

    /// <summary>
    /// Leaves out Day, so the same values come round again each day.
    /// </summary>
    public int GameTime => ConvertToUnifiedTime(Hour, Minutes);

    /// <summary>Whole days since the clock was set.</summary>
    public int Day { get; private set; }

    public int Hour { get; private set; }

    public int Minutes { get; private set; }

    /// <summary>Whether the last <see cref="Tick"/> has brought another minute.</summary>
    public bool HasGameMinuteElapsed { get; private set; }

    public bool HasGameHourElapsed { get; private set; }

    public bool HasGameDayElapsed { get; private set; }

    public void Tick(float deltaTime)
    {
        // Kept before the clock moves, since the flags below come from comparing old with new.
        var (previousDay, previousHour, previousMinutes) = (Day, Hour, Minutes);
        daySecondsElapsed += realTimeToGameTimeFactor * deltaTime;
        Day = (int)(daySecondsElapsed / SECONDS_IN_DAY);
        var ofDay = (int)(daySecondsElapsed % SECONDS_IN_DAY);
        (Hour, Minutes) = (ofDay / SECONDS_IN_HOUR, ofDay % SECONDS_IN_HOUR / SECONDS_IN_MINUTE);
        (HasGameDayElapsed, HasGameHourElapsed, HasGameMinuteElapsed) =
            (Day != previousDay, Hour != previousHour, Minutes != previousMinutes);

        // Schedules go first, so elements have already switched when the listener hears of the
        // change. However far a tick jumps, each kind of event fires at most once.
        if (HasGameDayElapsed || HasGameHourElapsed || HasGameMinuteElapsed)
            EvaluateSchedules();
        if (HasGameDayElapsed)
            listener.OnGameDayElapsed(GameTime);
        if (HasGameHourElapsed)
            listener.OnGameHourElapsed(GameTime);
        if (HasGameMinuteElapsed)
            listener.OnGameMinuteElapsed(GameTime);
        // The share of the day that is done, from 0 to just under 1, in all four components: noon
        // gives 0.5.
        world.ShaderValues["_CyclePosition"] = new Vector4(ofDay / (float)SECONDS_IN_DAY);
    }

    /// <summary>
    /// Also drops the days counted so far. Day, Hour and Minutes follow at the next Tick, which
    /// compares them with the old values and raises events accordingly.
    /// </summary>
    public void SetGameTime(int unifiedTime)
    {
        var (hour, minute) = ConvertFromUnifiedTime(unifiedTime);
        daySecondsElapsed = hour * SECONDS_IN_HOUR + minute * SECONDS_IN_MINUTE;
    }

    /// <summary>
    /// Divides by the factor that Tick multiplies by: at 240, 30 game minutes become 7.5 real
    /// seconds. Schedules and events run as in any tick.
    /// </summary>
    public void AdvanceGameTime(int gameMinutes) => Tick(gameMinutes * SECONDS_IN_MINUTE / realTimeToGameTimeFactor);

    public string ToReadableGameTime(int gameTime) => settings.countryCodesWithAMPMFormat.Contains(geoIp.geoData.countryCode)
        ? ToReadableAMPMFormat(gameTime)
        : ToReadable24HoursFormat(gameTime);

    public void Register(ITimeScheduled timeScheduled)
    {
        if (!timeScheduledElements.Contains(timeScheduled))
            timeScheduledElements.Add(timeScheduled);
    }

    public void Unregister(ITimeScheduled timeScheduled) => timeScheduledElements.Remove(timeScheduled);

    public int ConvertFromRealDurationToUnifiedDuration(float realDurationInSeconds)
    {
        // At 240, 20 real seconds give 4800 game seconds: no days, 1 hour and 20 minutes.
        var gameSeconds = (long)((double)realTimeToGameTimeFactor * realDurationInSeconds);
        // After ten real years a duration is full, and only its hours and minutes go on.
        var days = (int)Math.Min(gameSeconds / SECONDS_IN_DAY, int.MaxValue / UNIFIED_DAY - 1);
        var ofDay = (int)(gameSeconds % SECONDS_IN_DAY);
        return days * UNIFIED_DAY + ConvertToUnifiedDuration(ofDay / SECONDS_IN_HOUR, ofDay % SECONDS_IN_HOUR / SECONDS_IN_MINUTE);
    }

    /// <summary>How much time passes in the city while so many real seconds do.</summary>
    public (int Days, int Hours, int Minutes) ConvertFromRealDurationToSeparateUnits(float realDurationInSeconds)
    {
        var duration = ConvertFromRealDurationToUnifiedDuration(realDurationInSeconds);
        var (hours, minutes) = ConvertFromUnifiedDurationToSeparateUnits(duration % UNIFIED_DAY);
        return (duration / UNIFIED_DAY, hours, minutes);
    }

    public float ConvertUnifiedDurationToRealSeconds(int unifiedDuration)
    {
        var (hours, minutes) = ConvertFromUnifiedTime(unifiedDuration);
        return (hours + minutes / (float)MINUTES_IN_HOUR) * settings.realSecondsForGameHour;
    }

    void EvaluateSchedules()
    {
        var now = GameTime;
        // Runs backwards so that removing an element does not skip the one before it.
        for (var i = timeScheduledElements.Count - 1; i >= 0; i--)
        {
            var element = timeScheduledElements[i];
            if (element is Component { IsAlive: false })
            {
                timeScheduledElements.RemoveAt(i);
                continue;
            }
            var isDue = element.Schedule.Any(hours => hours.Contains(now));
            // Only a change of state is reported. The element must update IsOnSchedule itself, or
            // it is called again at the next evaluation.
            if (isDue && !element.IsOnSchedule)
                element.OnTimeScheduleStart(now);
            else if (!isDue && element.IsOnSchedule)
                element.OnTimeScheduleFinish(now);
        }
    }

    public sealed class Settings
    {
        public int realSecondsForGameHour { get; init; } = 15;

        public int sunriseUnifiedTime { get; init; } = 600;

        public int midnightUnifiedTime { get; init; }

        /// <summary>Countries in which one says "2 PM".</summary>
        public string[] countryCodesWithAMPMFormat { get; init; } = [];
    }
}
