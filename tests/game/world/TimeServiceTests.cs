/*
 * Tests the game clock, whose times are whole numbers written as hours and minutes, so 1315 is a
 * quarter past one. The test class serves as the clock's listener, server time and country lookup.
 * An hour of game time lasts 15 real seconds and a day 360, which the conversion tests rely on.
 */
using Orvanta.Core;
using Orvanta.Times;

namespace Orvanta.Game.Tests;

public class TimeServiceTests : ITimeEventsListener, IServerTimeService, ICallGeoIp
{
    readonly List<string> heard = [];
    readonly TimeService clock;

    public TimeServiceTests() =>
        clock = new TimeService(new TimeService.Settings { countryCodesWithAMPMFormat = ["US"] }, this, this, this, new());

    int IServerTimeService.ServerTimeStamp => 0;

    /// <summary>
    /// Read when a time is formatted, so changing the country after the clock is built still takes
    /// effect.
    /// </summary>
    public GeoIpResult geoData { get; } = new();

    System.Threading.Tasks.Task<bool> ICallGeoIp.Localize() => System.Threading.Tasks.Task.FromResult(true);

    void ITimeEventsListener.OnGameMinuteElapsed(int unifiedTime) => heard.Add($"minute {unifiedTime}");

    void ITimeEventsListener.OnGameHourElapsed(int unifiedTime) => heard.Add($"hour {unifiedTime}");

    void ITimeEventsListener.OnGameDayElapsed(int unifiedTime) => heard.Add($"day {unifiedTime}");

    [Fact]
    public void The_clock_carries_minutes_hours_and_days()
    {
        clock.SetGameTime(1280);
        // A tick without elapsed time puts the number in order: 12 hours and 80 minutes become
        // 1320.
        clock.Tick(0);
        Assert.Equal(1320, clock.GameTime);
        clock.SetGameTime(2330);
        clock.Tick(0);
        // Drops what the set-up reported. Then 23:30 plus 45 minutes crosses midnight to 15,
        // announced as day, hour and minute in that order.
        heard.Clear();
        clock.AdvanceGameTime(45);
        Assert.Equal(15, clock.GameTime);
        Assert.Equal(["day 15", "hour 15", "minute 15"], heard);
    }

    [Fact]
    public void Scheduled_things_keep_their_hours()
    {
        var lamp = new KinetraTimeScheduled { Schedule = [new TimeSchedule(1800, 2200)], _activeObject = new SceneObject() };
        using var engine = new GameEngine();
        engine.Scenes.Lasting.Add(new SceneObject { lamp });
        clock.Register(lamp);
        // The lamp is on strictly between the two times: off at 1800 itself, on from 1801 to 2159
        // and off again at 2200.
        foreach (var (time, isOn) in new[] { (1759, false), (1800, false), (1801, true), (2159, true), (2200, false) })
        {
            clock.SetGameTime(time);
            clock.Tick(0);
            // The time stands on both sides only so that a failure names it.
            Assert.Equal((time, isOn), (time, lamp.IsOnSchedule));
        }
    }

    [Fact]
    public void Durations_are_reckoned_in_hours_and_minutes()
    {
        // From 23:00 to 1:00 is two hours across midnight.
        Assert.Equal(200, TimeService.CalculateDuration(2300, 100));
        Assert.Equal(10, TimeService.AddUnifiedDurationToTime(2350, 20));
        // 2:10 less 50 minutes is 1:20; plain subtraction would give 160.
        Assert.Equal(120, TimeService.SubstractDurationToDuration(210, 50));
        // 10,800 real seconds make 720 hours, written as 72000.
        Assert.Equal(72000, clock.ConvertFromRealDurationToUnifiedDuration(3 * 3600));
        // 26.5 hours are one day, two hours and 30 minutes.
        Assert.Equal((1, 2, 30), clock.ConvertFromRealDurationToSeparateUnits(26.5f * 15));
        Assert.Equal(22.5f, clock.ConvertUnifiedDurationToRealSeconds(130));
    }

    [Fact]
    public void After_decades_a_duration_still_tells_the_hour()
    {
        // The full duration would be written 5,466,675,200, more than a 32-bit int holds, yet the
        // remainder must still read 800. The extra 120 seconds are the eight hours.
        const int days = 2_277_781, eightHours = 120;
        Assert.Equal(800, clock.ConvertFromRealDurationToUnifiedDuration(days * 360 + eightHours) % 2400);
    }

    [Fact]
    public void Countries_read_the_clock_in_their_own_way()
    {
        Assert.Equal("13:15", clock.ToReadableGameTime(1315));
        geoData.countryCode = "US";
        Assert.Equal("01:15 PM", clock.ToReadableGameTime(1315));
        // The hour after midnight is shown as 12 in this format, not as 0.
        Assert.Equal("12:30 AM", clock.ToReadableGameTime(30));
    }
}
