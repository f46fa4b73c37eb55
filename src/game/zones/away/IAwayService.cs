namespace Orvanta.Kinetra.Modules.Away;

/// <summary>Knows how long the player was away, and lets the studio catch up.</summary>
public interface IAwayService
{
    /// <summary>Seconds since the last save.</summary>
    int CalculateRealTimeAway();

    /// <summary>The part of them for which the studio went on by itself.</summary>
    int CalculateLimitedTimeAway();

    int CalculateTimeAwayLimit();

    IAwaySimulationResult SimulateGame(int seconds);
}

public interface IAwayTimeService
{
    int GetCurrentTime();

    int CalculateTimeAwayStartTime();

    int CalculateTimeAwayLimit();
}

public interface IAwaySimulatorService
{
    IAwaySimulationResult SimulateGame(int seconds);
}

/// <summary>What the studio did without the player.</summary>
public interface IAwaySimulationResult
{
    double MoneyGenerated { get; }

    double MoneySpent { get; }

    double MoneyBalance => MoneyGenerated - MoneySpent;

    /// <summary>By the city's clock: days × 2400 + hours × 100 + minutes.</summary>
    int GameTimeElapsed { get; }
}

/// <param name="RealTimeElapsed">In seconds.</param>
public sealed record SimulationResult(double MoneyGenerated, double MoneySpent, int GameTimeElapsed, int RealTimeElapsed) : IAwaySimulationResult;
