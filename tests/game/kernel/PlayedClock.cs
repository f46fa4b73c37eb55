namespace Orvanta.Game.Tests.Kernel;

/// <summary>The wall clock of a test: it advances with the frames that are played, and jumps when the test says so.</summary>
public sealed class PlayedClock : TimeProvider
{
    /// <summary>Noon of 1 May 2030, when every test begins, in seconds since 1970.</summary>
    public const int FirstTimestamp = 1_903_867_200;

    DateTimeOffset start = DateTimeOffset.FromUnixTimeSeconds(FirstTimestamp);
    GameTime? played;
    TimeSpan setBack;

    public Action? Skipped { get; set; }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>Seconds since 1970.</summary>
    public int Timestamp => (int)GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Seconds since the test began. Setting the clock back takes none of them away.</summary>
    public int Lived => Timestamp - FirstTimestamp + (int)setBack.TotalSeconds;

    public override DateTimeOffset GetUtcNow() => start + TimeSpan.FromSeconds(played?.RealTimeSinceStart ?? 0);

    /// <summary>Jumps ahead as if the player had stayed at the window: what goes by timestamps moves on, and nothing restarts.</summary>
    public void Skip(TimeSpan time)
    {
        Sleep(time);
        Skipped?.Invoke();
    }

    /// <summary>Jumps ahead as a sleeping computer's clock does; the game takes that for an absence.</summary>
    /// <param name="time">Below zero, the clock is set back.</param>
    public void Sleep(TimeSpan time)
    {
        start += time;
        if (time < TimeSpan.Zero)
            setBack -= time;
    }

    /// <summary>Stands still until the next start, whatever frames are played.</summary>
    public void Stop() => (start, played) = (GetUtcNow(), null);

    /// <summary>Goes on from now with the frames of a new engine.</summary>
    public void Follow(GameTime time) => (start, played) = (GetUtcNow(), time);
}
