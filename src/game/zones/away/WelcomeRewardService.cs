using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Away;

/// <summary>
/// Keeps the welcome-back reward in the save from the moment it is earned until it is collected, so that it arrives exactly once
/// however the program ends.
/// </summary>
public sealed class WelcomeRewardService(IKinetraSaveService saveService, IAwayService away, ICurrencyService currencies)
{
    public const int GemsMultiplier = 3;
    public const int VideoMultiplier = 2;

    const int SECONDS_IN_HOUR = 3600;

    /// <summary>Null when there is nothing to collect.</summary>
    public WelcomeReward? Pending => Studio.welcomeReward;

    GamePersistentModel Studio => saveService.GetPersistentModel<GamePersistentModel>()!;

    /// <summary>Adds this absence to what is still waiting. A reward that has been multiplied can't be so again, and is paid now.</summary>
    public void Add(double money)
    {
        if (Pending is { IsMultiplied: true })
            currencies.AddMoney(Take(), KinetraCurrencyConstants.WELCOME_BACK, eCurrencyConcept.AWAY_SIMULATION);

        var reward = Studio.welcomeReward ??= new WelcomeReward();
        var seconds = away.CalculateRealTimeAway();
        reward.money += money;
        reward.secondsAway += seconds;
        reward.isCutShort |= seconds / SECONDS_IN_HOUR > away.CalculateTimeAwayLimit() / SECONDS_IN_HOUR;
    }

    /// <summary>Only the first multiplier counts.</summary>
    public void Multiply(int multiplier)
    {
        if (Pending is not { IsMultiplied: false } reward)
            return;
        reward.multiplier = multiplier;
        saveService.Save();
    }

    /// <summary>The money leaves the save's reward: the caller credits it before the next save.</summary>
    public double Take()
    {
        var money = Pending?.Total ?? 0;
        Studio.welcomeReward = null;
        return money;
    }
}
