using Orvanta.Currency;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>The studio's idea points as they are stored.</summary>
public sealed class IdeaPointsSaveModel : CurrencySaveModel
{
    public IdeaPointsSaveModel() => currencyType = "IdeaPoints";
}
