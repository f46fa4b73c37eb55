using Orvanta.Core;
using Orvanta.Core.Server.Calls;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Currency;

public sealed class GemsController(UserModel account, CallFactory calls, TransactionLedger ledger) : IPremiumCurrencyController
{
    [Inject]
    IPremiumCurrencyEventsListener Listener { get; set; } = null!;

    public string CurrencyType => CurrencyService.GEMS_CURRENCY;

    public int GetPremiumAmount() => account.resources.GetValueOrDefault(CurrencyType)?.Value ?? 0;

    public bool CanAffordPremiumPrice(int amount) => GetPremiumAmount() >= amount;

    public void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError)
    {
        var payment = ledger.Open(eTransactionKind.GEM_PAYMENT);
        var call = calls.Create<CallUsePremium>();
        (call.amount, call.TransactionId) = (amount, payment.id);
        call.CallAsPayment(
            onPaid: () =>
            {
                Listener.OnGemsSpent(amount, GetPremiumAmount(), CurrencyType);
                ledger.Close(payment, onSuccess);
            },
            onRefused: () =>
            {
                Listener.OnGemsSpentError(GetPremiumAmount(), CurrencyType);
                ledger.Close(payment, onError);
            },
            onUnknown: () =>
            {
                ledger.Postpone(payment);
                Listener.OnGemsOutcomeUnknown();
                onError?.Invoke();
            });
    }
}
