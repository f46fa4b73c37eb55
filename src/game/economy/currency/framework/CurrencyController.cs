/*
 * Keeps the balance and running totals of one currency in a CurrencyModel and changes them through
 * additions and spending. Each movement updates the model first and is reported afterwards, so
 * those who are told can already read the new balance. Loading and saving go through the
 * converter, either with the persistence service or with a record that the caller supplies.
 * Listener, statistics and analytics are optional, and the balance works without them.
 */
using Orvanta.Core.Analytics;

namespace Orvanta.Currency;

/// <inheritdoc cref="ICurrencyController"/>
/// <remarks>After each movement it tells the listener, then the statistics, then analytics.</remarks>
public sealed class CurrencyController<TSaveModel>(
    string currencyType,
    ICurrencyModelConversor<CurrencyModel, TSaveModel> conversor,
    ICurrencyPersistenceService<TSaveModel> persistence,
    ICurrencyEventListener? listener = null,
    ICurrencyStatistic? statistic = null,
    IAnalyticsProvider? analyticsProvider = null) : ICurrencyController
{
    readonly CurrencyAnalyticsService analytics = new(analyticsProvider);

    CurrencyModel model = new() { currencyType = currencyType };

    public string CurrencyType => model.currencyType;

    public void AddAmount(double amount, string itemType, string itemId, string tag)
    {
        // Adding 30 to a balance of 100 gives 130 and raises both totals by 30.
        model.amount += amount;
        model.accumulatedAmount += amount;
        model.lifetimeAmount += amount;

        listener?.OnAmountAdded(amount, model.amount, CurrencyType, tag);
        statistic?.AddToAccumulatedAmount(amount, CurrencyType);
        statistic?.SetCurrentAmount(model.amount, CurrencyType);
        statistic?.SetMaxReachedAmount(model.amount, CurrencyType);
        // The result is ignored: an event that can't be sent doesn't undo the movement.
        analytics.SendEvent(ResourceEvent.EType.Addition, itemType, itemId, amount, CurrencyType);
    }

    public bool SpendAmount(double amount, string itemType, string itemId, string tag)
    {
        if (!CanAffordCurrencyPrice(amount))
            return false;

        // Only the balance falls. The accumulated and lifetime totals count income, so they stay,
        // and the highest amount reached can't change here.
        model.amount -= amount;

        listener?.OnAmountSpent(amount, model.amount, CurrencyType, tag);
        statistic?.SetCurrentAmount(model.amount, CurrencyType);
        analytics.SendEvent(ResourceEvent.EType.Substraction, itemType, itemId, amount, CurrencyType);
        return true;
    }

    public void SetAmount(double amount, string tag)
    {
        // Clearing the balance first lets AddAmount end exactly on the new value: going from 50 to
        // 80 reports an addition of 80, not 30, and both totals grow by 80.
        model.amount = 0;
        AddAmount(amount, "SET", "SET", tag);
    }

    /// <summary>
    /// A price equal to the balance can be paid, which leaves 0.
    /// </summary>
    public bool CanAffordCurrencyPrice(double amount) => model.amount >= amount;

    public double GetAmount() => model.amount;

    public double GetAccumulatedAmount() => model.accumulatedAmount;

    public double GetLifeTimeAmount() => model.lifetimeAmount;

    public double GetAmountPending() => model.amountPending;

    public void SetAmountPending(double amount) => model.amountPending = amount;

    /// <summary>
    /// Neither the listener nor the statistics hear of this, so a caller that shows the balance has
    /// to refresh it.
    /// </summary>
    public void ResetCurrency() => (model.amount, model.amountPending, model.accumulatedAmount) = (0, 0, 0);

    public void SetSendAnalytics(bool hasToSend) => analytics.sendAnalytics = hasToSend;

    public void Load() => LoadPersistentData(persistence.Load());

    public void Save() => persistence.Save(GeneratePersistentData());

    /// <summary>
    /// Replaces the whole model, including the currency's name, which from then on is the record's.
    /// Nobody is told.
    /// </summary>
    public void LoadPersistentData(TSaveModel record) => model = conversor.FromSaveToModel(record);

    public TSaveModel GeneratePersistentData() => conversor.FromModelToSave(model);
}
