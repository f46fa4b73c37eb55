using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Times;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Away;

/// <summary>Lets the studio catch up on the player's absence: it earns, shoots, researches and builds, and its clock goes on.</summary>
public sealed class AwaySimulatorService(
    IEconomyBalanceService economy,
    ITimeService time,
    IAwayService away,
    FilmRecordingSimulator recording,
    IFilmsSystem films,
    IFilmAnalysisSystem analysis,
    IInvestigationSystem research,
    IZonesSystem zones,
    IThematicSystem themes,
    IVideoProfitsService videoProfits,
    WagesSettings wages) : IAwaySimulatorService
{
    const int Day = 2400;

    /// <remarks>The money comes first: the whole absence earns what the studio earned when the player left, bonuses included.</remarks>
    public IAwaySimulationResult SimulateGame(int seconds)
    {
        var periods = wages.wagesTickTime > 0 ? away.CalculateLimitedTimeAway() / wages.wagesTickTime : 0;
        var result = new SimulationResult
        {
            // The limit is the studio's: the city's clock moves by the whole absence.
            GameTimeElapsed = time.ConvertFromRealDurationToUnifiedDuration(Math.Max(seconds, away.CalculateRealTimeAway())),
            RealTimeElapsed = seconds,
            MoneyGenerated = economy.TotalIncomePerTick * periods,
            MoneySpent = economy.TotalCostsPerTick * periods,
        };

        recording.Simulate(seconds);
        foreach (var film in films.FilmsInProduction.Values)
            film.Campaigns.Tick(seconds);
        analysis.Tick(seconds);
        research.Tick();
        foreach (var site in zones.Find<KinetraZoneController>(zone => zone.IsBuilding))
            site.SimulationTick(seconds);
        themes.Tick(seconds);
        videoProfits.Tick(seconds);

        time.SetGameTime(time.GameTime + result.GameTimeElapsed % Day);
        time.AdvanceGameTime(0);
        return result;
    }
}
