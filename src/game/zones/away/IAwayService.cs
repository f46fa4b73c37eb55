namespace Orvanta.Kinetra.Modules.Away;

/// <summary>Knows how long the player was away, and lets the studio catch up.</summary>
public interface IAwayService
{
    /// <summary>Seconds since the player left; 0 for a new studio, negative when the clock was set back.</summary>
    int CalculateRealTimeAway();

    /// <summary>The part of them for which the studio went on by itself.</summary>
    int CalculateLimitedTimeAway();

    int CalculateTimeAwayLimit();

    IAwaySimulationResult SimulateGame(int seconds);
}

/// <summary>When an absence began and how much of it counts, in seconds of server time.</summary>
public interface IAwayTimeService
{
    int GetCurrentTime();

    int CalculateTimeAwayStartTime();

    int CalculateTimeAwayLimit();

    bool HasUnlimitedTime();
}

/// <summary>Moves the whole studio on in one step. It pays nothing itself.</summary>
public interface IAwaySimulatorService
{
    IAwaySimulationResult SimulateGame(int seconds);
}
