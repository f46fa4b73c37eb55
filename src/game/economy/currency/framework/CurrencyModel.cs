namespace Orvanta.Currency;

/// <summary>A currency that the studio keeps itself: what there is of it, and what ever came in.</summary>
public sealed class CurrencyModel
{
    public string currencyType = "";
    public double amount;

    /// <summary>Set aside by a game that wants to; no part of <see cref="amount"/>.</summary>
    public double amountPending;

    /// <summary>All that came in since the last reset.</summary>
    public double accumulatedAmount;

    /// <summary>All that ever came in.</summary>
    public double lifetimeAmount;
}
