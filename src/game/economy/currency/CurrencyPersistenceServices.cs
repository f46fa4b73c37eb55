using Orvanta.Currency;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Holds the money between a controller's own loads and saves; the studio's save is written elsewhere.</summary>
public sealed class MoneyPersistenceService : ICurrencyPersistenceService<CurrencySaveModel>
{
    CurrencySaveModel held = new();

    public CurrencySaveModel Load() => held;

    public void Save(CurrencySaveModel model) => held = model;
}

/// <summary>The same for idea points.</summary>
public sealed class IdeaPointsPersistenceService : ICurrencyPersistenceService<IdeaPointsSaveModel>
{
    IdeaPointsSaveModel held = new();

    public IdeaPointsSaveModel Load() => held;

    public void Save(IdeaPointsSaveModel model) => held = model;
}
