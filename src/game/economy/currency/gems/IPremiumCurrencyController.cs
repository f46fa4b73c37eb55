using Orvanta.Core.Server.Calls;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>The player's gems, which the server keeps with the account.</summary>
public interface IPremiumCurrencyController
{
    string CurrencyType { get; }

    bool CanAffordPremiumPrice(int amount);

    int GetPremiumAmount();

    /// <summary>Asks the server to take gems. Its answer changes the account; here nothing is counted.</summary>
    /// <param name="onSuccess">Gives what was paid for, at once: a payment is refunded unless this has run and been saved.</param>
    /// <param name="onError">Runs instead when nothing was bought.</param>
    /// <param name="isStillWanted">Asked when the gems are taken: if what they were for has come by itself meanwhile, they come back.</param>
    void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError, Func<bool>? isStillWanted);

    /// <summary>The same with a command of its own, whose answer may hold more than the account.</summary>
    void SpendPremiumCurrency(
        CallTransaction command, int amount, Action? onSuccess, Action? onError = null, Func<bool>? isStillWanted = null);
}

/// <summary>Hears how payments in gems end, before whoever pays.</summary>
public interface IPremiumCurrencyEventsListener
{
    void OnGemsSpent(int delta, int total, string currencyType);

    /// <summary>Nothing was taken: the server has refused, or the payment can't be saved.</summary>
    void OnGemsSpentError(int total, string currencyType);

    /// <summary>No answer has come; if the server has taken the gems, they will be refunded.</summary>
    void OnGemsOutcomeUnknown();
}
