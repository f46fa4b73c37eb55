/*
 * Stands in for the statistics by logging an error per call and storing nothing. With a
 * CurrencyController, an addition logs three errors and a spend one.
 */
namespace Orvanta.Currency;

/// <summary>For games without statistics: complains about every one that is missed.</summary>
public sealed class CurrencyStatisticNull(EngineLog log) : ICurrencyStatistic
{
    public void SetCurrentAmount(double amount, string type) => Complain("CurrentMoney", type);

    public void SetMaxReachedAmount(double amount, string type) => Complain("MaxReachedMoney", type);

    public void AddToAccumulatedAmount(double amount, string type) => Complain("Accumulated", type);

    /// <summary>
    /// For "Currency" the first reads "Statistic CurrentMoneyCurrency".
    /// </summary>
    void Complain(string statistic, string type) =>
        log.Error("WARNING!: Statistic " + statistic + type + " from currency not implemented!");
}
