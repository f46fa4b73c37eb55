using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Currency;

/// <summary>Beginnings of the statistics of a currency; its name follows in capitals.</summary>
public static class CurrencyStatisticConstants
{
    public const string ACCUMULATED = "ACUMULATED_";
    public const string CURRENT = "CURRENT_";
    public const string MAX_REACH = "MAX_REACH_";
}

/// <summary>Notes wealth among the player's statistics, where quests look for it.</summary>
public sealed class CurrencyStatistic(IStatisticsSystem statistics) : ICurrencyStatistic
{
    public void SetCurrentAmount(double amount, string type) =>
        statistics.SetDouble(CurrencyStatisticConstants.CURRENT + type.ToUpperInvariant(), amount);

    public void SetMaxReachedAmount(double amount, string type) =>
        statistics.ReplaceIfHigher(CurrencyStatisticConstants.MAX_REACH + type.ToUpperInvariant(), amount);

    public void AddToAccumulatedAmount(double amount, string type) =>
        statistics.AddDouble(CurrencyStatisticConstants.ACCUMULATED + type.ToUpperInvariant(), amount);
}
