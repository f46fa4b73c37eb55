/*
 * Creates the controller of a currency that is simply named "Currency".
 */
namespace Orvanta.Currency;

public sealed class CurrencyCoreAdapter(Func<string, CurrencyController<CurrencySaveModel>> create)
{
    public ICurrencyController CreateCurrencyController() => create("Currency");
}
