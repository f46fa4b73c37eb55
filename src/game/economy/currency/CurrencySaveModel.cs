namespace Orvanta.Currency;

/// <summary>A currency as it is stored.</summary>
public class CurrencySaveModel
{
    public string currencyType = "";
    public double amount;
    public double amountPending;

    /// <summary>All that came in since the last reset.</summary>
    public double accumulatedAmount;

    /// <summary>All that ever came in.</summary>
    public double lifetimeAmount;

    public void SetFromModel(CurrencyModel model) =>
        (currencyType, amount, amountPending, accumulatedAmount, lifetimeAmount) =
        (model.currencyType, model.amount, model.amountPending, model.accumulatedAmount, model.lifetimeAmount);
}
