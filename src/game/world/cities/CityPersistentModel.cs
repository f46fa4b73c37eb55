using Orvanta.Currency;
using Orvanta.Zones;

namespace Orvanta.Cities;

/// <summary>A city as it is stored, its zones by their ids.</summary>
public class CityPersistentModel<TZoneSaveModel>(double initialMoney = 0) where TZoneSaveModel : ZoneSaveModel
{
    public int timestamp;
    public Dictionary<string, TZoneSaveModel> zones = [];

    public CurrencySaveModel currency = new()
    {
        currencyType = "Money", amount = initialMoney, accumulatedAmount = initialMoney, lifetimeAmount = initialMoney,
    };

    public CitySummaryPersistentModel sumaryPersistentModel = new();
}

/// <summary>What is told of a city without opening it.</summary>
public sealed class CitySummaryPersistentModel
{
    public double hourlyIncome;
    public float totalProgress;
}
