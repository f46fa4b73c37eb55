/*
 * Each operation changes the profits service and then logs its state, so the effect of a click can
 * be read at once.
 */
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Counts videos for higher profits without showing one.</summary>
public sealed class VideoProfitsHacks : Hacks
{
    [Inject]
    IVideoProfitsService Profits { get; set; } = null!;

    public void AddStep()
    {
        Profits.AddStep();
        PrintState();
    }

    /// <summary>
    /// Claims without checking availability here; the printed flags tell whether the bonus was
    /// taken.
    /// </summary>
    public void ClaimBonus()
    {
        Profits.ClaimDailyBonus();
        PrintState();
    }

    public void ResetDaily()
    {
        Profits.ResetDailyWatches();
        PrintState();
    }

    /// <summary>
    /// Public, so it also serves as a button that reads the state without changing it.
    /// </summary>
    public void PrintState() => Log.Info($"""
        #VideoProfits#
         IsActive: {Profits.IsActive}
         RemainigTime: {Profits.RemainingTime}
         Current Watches: {Profits.CurrentDailyWatches}
         Bonus Available: {Profits.IsDailyBonusAvailable}
         Bonus Claimed: {Profits.IsDailyBonusClaimed}
        """);
}
