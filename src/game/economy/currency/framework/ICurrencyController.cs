namespace Orvanta.Currency;

/// <summary>One currency that the studio keeps itself.</summary>
public interface ICurrencyController
{
    string CurrencyType { get; }

    /// <summary>Never refused: a negative amount lowers the currency, and its totals too.</summary>
    /// <param name="amount">What comes in.</param>
    /// <param name="itemType">What brought it, for analytics.</param>
    /// <param name="itemId">Which one of them.</param>
    /// <param name="tag">What the listeners are told.</param>
    void AddAmount(double amount, string itemType, string itemId, string tag);

    bool CanAffordCurrencyPrice(double amount);

    double GetAccumulatedAmount();

    double GetLifeTimeAmount();

    double GetAmount();

    double GetAmountPending();

    void Load();

    /// <summary>Starts anew; only the lifetime total stays.</summary>
    void ResetCurrency();

    void Save();

    /// <summary>Counts as income of the whole new amount.</summary>
    void SetAmount(double amount, string tag);

    void SetAmountPending(double amount);

    /// <summary>False when there is not enough; then nothing happens and nobody is told.</summary>
    bool SpendAmount(double amount, string itemType, string itemId, string tag);

    void SetSendAnalytics(bool hasToSend);
}
