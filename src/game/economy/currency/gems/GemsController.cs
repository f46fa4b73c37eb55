using Orvanta.Core;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Kinetra.Modules.Currency;

public sealed class GemsController(UserModel account, CallFactory calls) : IPremiumCurrencyController
{
    [Inject]
    IPremiumCurrencyEventsListener? Listener { get; set; }

    public string CurrencyType => CurrencyService.GEMS_CURRENCY;

    public int GetPremiumAmount() => account.resources.GetValueOrDefault(CurrencyType)?.Value ?? 0;

    public bool CanAffordPremiumPrice(int amount) => GetPremiumAmount() >= amount;

    public void SpendPremiumCurrency(int amount, Action? onSuccess, Action? onError)
    {
        var call = calls.Create<CallUsePremium>();
        call.amount = amount;
        call.Call(
            _ =>
            {
                Listener?.OnGemsSpent(amount, GetPremiumAmount(), CurrencyType);
                onSuccess?.Invoke();
            },
            _ =>
            {
                Listener?.OnGemsSpentError(GetPremiumAmount(), CurrencyType);
                onError?.Invoke();
            });
    }
}
