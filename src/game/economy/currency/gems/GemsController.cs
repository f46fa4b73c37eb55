/*
 * Reads the gem balance from the account and has the server take gems through transaction calls.
 * Each payment is opened in the ledger, sent under its id, and then closed or postponed according
 * to the answer. In each outcome the listener hears before the payer's callback runs.
 */
using Orvanta.Core;
using Orvanta.Core.Server.Calls;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Currency;

public sealed class GemsController(UserModel account, CallFactory calls, TransactionLedger ledger) : IPremiumCurrencyController
{
    [Inject]
    IPremiumCurrencyEventsListener Listener { get; set; } = null!;

    public string CurrencyType => CurrencyService.GEMS_CURRENCY;

    /// <summary>
    /// An account without an entry for gems counts as having 0.
    /// </summary>
    public int GetPremiumAmount() => account.resources.GetValueOrDefault(CurrencyType)?.Value ?? 0;

    public bool CanAffordPremiumPrice(int amount) => GetPremiumAmount() >= amount;

    public void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError, Func<bool>? isStillWanted)
    {
        var call = calls.Create<CallUsePremium>();
        call.amount = amount;
        SpendPremiumCurrency(call, amount, onSuccess, onError, isStillWanted);
    }

    public void SpendPremiumCurrency(
        CallTransaction command, int amount, Action? onSuccess, Action? onError = null, Func<bool>? isStillWanted = null)
    {
        // The payment must be open before sending, because the command carries its id.
        var payment = ledger.Open(eTransactionKind.GEM_PAYMENT);
        command.TransactionId = payment.id;
        ledger.Send(
            command,
            onPaid: () =>
            {
                Listener.OnGemsSpent(amount, GetPremiumAmount(), CurrencyType);
                // Without a check the purchase counts as still wanted.
                if (isStillWanted?.Invoke() ?? true)
                {
                    ledger.Close(payment, onSuccess);
                    return;
                }
                // What stays open is refunded.
                ledger.Postpone(payment);
                onError?.Invoke();
            },
            onRefused: () =>
            {
                Listener.OnGemsSpentError(GetPremiumAmount(), CurrencyType);
                // A refusal took no gems, so the payment is closed and nothing is left to refund.
                ledger.Close(payment, onError);
            },
            onUnknown: () =>
            {
                // No answer means the gems may be gone, so the payment stays open.
                ledger.Postpone(payment);
                Listener.OnGemsOutcomeUnknown();
                onError?.Invoke();
            });
    }
}
