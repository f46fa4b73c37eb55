using Orvanta.Core;

namespace Orvanta.Currency;

/// <summary>Keeps a currency among the preferences, for games that have no save of their own.</summary>
public sealed class CurrencyPersistenServiceToPreferences(IPreferences preferences, IJsonSystem json)
    : ICurrencyPersistenceService<CurrencySaveModel>
{
    public const string SAVE_KEY = "Save";

    public CurrencySaveModel Load()
    {
        var record = new CurrencySaveModel();
        if (preferences.GetString(SAVE_KEY) is { Length: > 0 } stored)
            json.PopulateObject(stored, record);
        return record;
    }

    public void Save(CurrencySaveModel model) => preferences.SetString(SAVE_KEY, json.SerializeObject(model));
}
