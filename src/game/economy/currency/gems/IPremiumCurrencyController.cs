namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>The player's gems, which the server keeps with the account.</summary>
public interface IPremiumCurrencyController
{
    string CurrencyType { get; }

    bool CanAffordPremiumPrice(int amount);

    int GetPremiumAmount();

    /// <summary>Asks the server to take gems. Its answer changes the account; here nothing is counted.</summary>
    void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError);
}

/// <summary>Hears how payments in gems end, before whoever pays.</summary>
public interface IPremiumCurrencyEventsListener
{
    void OnGemsSpent(int delta, int total, string currencyType);

    /// <summary>The server has refused, and has taken nothing.</summary>
    void OnGemsSpentError(int total, string currencyType);

    /// <summary>No answer has come; the server may or may not have taken the gems.</summary>
    void OnGemsOutcomeUnknown();

    /// <summary>After such a payment, the server has told how many gems are left.</summary>
    void OnGemsRefreshed();
}
