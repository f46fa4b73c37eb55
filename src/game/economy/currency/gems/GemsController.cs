using Orvanta.Core;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Kinetra.Modules.Currency;

public sealed class GemsController(UserModel account, CallFactory calls) : IPremiumCurrencyController
{
    [Inject]
    IPremiumCurrencyEventsListener Listener { get; set; } = null!;

    public string CurrencyType => CurrencyService.GEMS_CURRENCY;

    public int GetPremiumAmount() => account.resources.GetValueOrDefault(CurrencyType)?.Value ?? 0;

    public bool CanAffordPremiumPrice(int amount) => GetPremiumAmount() >= amount;

    public void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError) => CreatePayment(amount).CallAsPayment(
        onPaid: () =>
        {
            Listener.OnGemsSpent(amount, GetPremiumAmount(), CurrencyType);
            onSuccess?.Invoke();
        },
        onRefused: () =>
        {
            Listener.OnGemsSpentError(GetPremiumAmount(), CurrencyType);
            onError?.Invoke();
        },
        onUnknown: () =>
        {
            RefreshAccount();
            Listener.OnGemsOutcomeUnknown();
            onError?.Invoke();
        });

    /// <summary>The reply to a payment of nothing tells how many gems there are.</summary>
    void RefreshAccount() => CreatePayment(0).Call(_ => Listener.OnGemsRefreshed());

    CallUsePremium CreatePayment(int amount)
    {
        var call = calls.Create<CallUsePremium>();
        call.amount = amount;
        return call;
    }
}
