namespace Orvanta.Currency;

/// <summary>Keeps a currency's record from one load to the next.</summary>
public interface ICurrencyPersistenceService<TSaveModel>
{
    TSaveModel Load();

    void Save(TSaveModel model);
}
