namespace Orvanta.Currency;

/// <summary>Turns a currency into what is stored of it, and back.</summary>
public interface ICurrencyModelConversor<TModel, TSaveModel>
{
    TModel FromSaveToModel(TSaveModel save);

    TSaveModel FromModelToSave(TModel model);
}

/// <summary>For records that store a currency as it is.</summary>
public abstract class CurrencyModelConversor<TSaveModel> : ICurrencyModelConversor<CurrencyModel, TSaveModel>
    where TSaveModel : CurrencySaveModel, new()
{
    public CurrencyModel FromSaveToModel(TSaveModel save) => new()
    {
        currencyType = save.currencyType,
        amount = save.amount,
        amountPending = save.amountPending,
        accumulatedAmount = save.accumulatedAmount,
        lifetimeAmount = save.lifetimeAmount,
    };

    public TSaveModel FromModelToSave(CurrencyModel model)
    {
        var save = new TSaveModel();
        save.SetFromModel(model);
        return save;
    }
}

public sealed class CurrencyModelConversor : CurrencyModelConversor<CurrencySaveModel>;
