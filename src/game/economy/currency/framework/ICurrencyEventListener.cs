namespace Orvanta.Currency;

/// <summary>Hears of every movement of a currency; the tag tells what it was for.</summary>
public interface ICurrencyEventListener
{
    void OnAmountAdded(double delta, double total, string currencyType, string tag);

    void OnAmountSpent(double delta, double total, string currencyType, string tag);
}

/// <summary>Takes down how rich the player is and was.</summary>
public interface ICurrencyStatistic
{
    void SetCurrentAmount(double amount, string type);

    void SetMaxReachedAmount(double amount, string type);

    void AddToAccumulatedAmount(double amount, string type);
}
