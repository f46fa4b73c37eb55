/*
 * Checks ServerTimeController against a clock that the tests move by hand and an engine that they
 * step frame by frame. Server time is the last reference time plus what the clock has gone on
 * since, while the event for each second follows the engine's frames and goes out over the shared
 * bus.
 */
using orvanta.coreserver.controllers;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Data.Server;

public class ServerTimeControllerTests
{
    sealed class Clock(int offsetMinutes = 0) : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = DateTimeOffset.FromUnixTimeSeconds(1_700_000_000);

        public override TimeZoneInfo LocalTimeZone =>
            TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromMinutes(offsetMinutes), "here", "here");

        public override DateTimeOffset GetUtcNow() => Now;
    }

    readonly MessageBus bus = new();

    ServerTimeController Create(Clock clock, GameEngine? engine = null) =>
        new(new MessageBusController(bus), (engine ?? new GameEngine()).Time, clock);

    [Fact]
    public void The_time_of_the_last_login_runs_on_with_this_computers_clock()
    {
        var clock = new Clock();
        var time = Create(clock);
        // Before any login the computer's own clock stands in for the server's.
        Assert.Equal(1_700_000_000, time.Time);

        time.ServerReferenceTime = 1_000_000;
        clock.Now += TimeSpan.FromSeconds(90.7);

        // The 90.7 seconds that have passed count as 90: parts of a second are dropped.
        Assert.Equal(1_000_090, time.GetServerTimestamp());
        Assert.Equal(DateTime.UnixEpoch.AddSeconds(1_000_090), time.GetServerTime());
    }

    /// <summary>
    /// Parts of an hour are cut towards zero: 345 minutes are 5.75 hours and give 5, and -210 are
    /// -3.5 and give -3.
    /// </summary>
    [Theory]
    [InlineData(60, 1)]
    [InlineData(-600, -10)]
    [InlineData(345, 5)]
    [InlineData(-210, -3)]
    public void The_time_zone_counts_in_whole_hours(int offsetMinutes, int hours) =>
        Assert.Equal(hours, Create(new Clock(offsetMinutes)).GetHoursDifferenceWithServer());

    [Fact]
    public void A_second_is_announced_once_and_its_frame_does_not_count()
    {
        using var engine = new GameEngine();
        var time = Create(new Clock(), engine);
        var seconds = 0;
        bus.Subscribe<ServerTimeController.SecondElapsedEvent>(_ => seconds++);

        var frames = Enumerable.Range(0, 7).Select(_ =>
        {
            engine.Step(0.4f);
            time.Tick();
            return seconds;
        }).ToArray();

        // The frames add up to 1.2 seconds at the third and 2.0 at the fifth, but the events come
        // in the fourth and the seventh.
        Assert.Equal([0, 0, 0, 1, 1, 1, 2], frames);
    }
}
