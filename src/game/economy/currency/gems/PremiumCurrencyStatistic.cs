/*
 * Writes the balance and a record amount of each premium currency into the player's statistics,
 * each under a key of its own.
 */
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Takes down how the player spends gems.</summary>
public interface IPremiumCurrencyStatistic
{
    void SetCurrentPremiumCurrency(double amount, string currencyType);

    void SetMaxSpentPremiumCurrency(double amount, string currencyType);
}

public sealed class PremiumCurrencyStatistic(IStatisticsSystem statistics) : IPremiumCurrencyStatistic
{
    public const string CURRENT_PREMIUM_CURRENCY = "CURRENT_PREMIUM_CURRENCY_";
    public const string MAX_REACH_PREMIUM_CURRENCY = "MAX_REACH_PREMIUM_CURRENCY_";

    /// <summary>
    /// The type is upper-cased without regard to the device's language, so "gems" gives
    /// CURRENT_PREMIUM_CURRENCY_GEMS everywhere; a null type throws.
    /// </summary>
    public void SetCurrentPremiumCurrency(double amount, string currencyType) =>
        statistics.SetDouble(CURRENT_PREMIUM_CURRENCY + currencyType.ToUpperInvariant(), amount);

    public void SetMaxSpentPremiumCurrency(double amount, string currencyType) =>
        statistics.ReplaceIfHigher(MAX_REACH_PREMIUM_CURRENCY + currencyType.ToUpperInvariant(), amount);
}
