using Newtonsoft.Json;
using Orvanta.Core;
using Orvanta.Currency;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>The studio's idea points as they are stored.</summary>
[JsonModule("Orvanta.Kinetra.Currency.Runtime")]
public sealed class IdeaPointsSaveModel : CurrencySaveModel
{
    [JsonConstructor]
    public IdeaPointsSaveModel() => currencyType = "IdeaPoints";

    /// <summary>Takes over a record that was stored without its kind.</summary>
    public IdeaPointsSaveModel(CurrencySaveModel record) => SetFromModel(new CurrencyModelConversor().FromSaveToModel(record));
}

public sealed class IdeaPointsModelConversor : CurrencyModelConversor<IdeaPointsSaveModel>;
