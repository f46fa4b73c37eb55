using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Times;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Away;

/// <summary>Lets the studio catch up on the player's absence in one step: it earns, its builders build, and its clock goes on.</summary>
public sealed class AwaySimulatorService(
    IEconomyBalanceService economy, ITimeService time, IAwayService away, IZonesSystem zones, WagesSettings wages) : IAwaySimulatorService
{
    const int Day = 2400;

    public IAwaySimulationResult SimulateGame(int seconds)
    {
        var gameTime = time.ConvertFromRealDurationToUnifiedDuration(seconds);
        var periods = wages.wagesTickTime > 0 ? away.CalculateLimitedTimeAway() / wages.wagesTickTime : 0;
        var result = new SimulationResult(economy.TotalIncomePerTick * periods, economy.TotalCostsPerTick * periods, gameTime, seconds);
        foreach (var site in zones.Find<KinetraZoneController>(zone => zone.IsBuilding))
            site.SimulationTick(seconds);
        time.SetGameTime(time.GameTime + gameTime % Day);
        time.AdvanceGameTime(0);
        return result;
    }
}
