/*
 * Works out the absence from the time service's start and current time, caps it at the limit, and
 * hands the simulation on.
 */
namespace Orvanta.Kinetra.Modules.Away;

public sealed class AwayService(IAwayTimeService time) : IAwayService
{
    /// <summary>
    /// Set as a property because AwaySimulatorService takes IAwayService in its constructor, and
    /// two constructors can't wait for each other.
    /// </summary>
    [Inject]
    IAwaySimulatorService Simulator { get; set; } = null!;

    public int CalculateRealTimeAway() => time.CalculateTimeAwayStartTime() is not 0 and var start ? time.GetCurrentTime() - start : 0;

    public int CalculateLimitedTimeAway() => Math.Min(CalculateRealTimeAway(), CalculateTimeAwayLimit());

    public int CalculateTimeAwayLimit() => time.CalculateTimeAwayLimit();

    public IAwaySimulationResult SimulateGame(int seconds) => Simulator.SimulateGame(seconds);
}
