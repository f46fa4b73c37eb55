using Orvanta.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Keeps the screen true to the purse.</summary>
public sealed class CurrencyEventsListener(IKinetraHeaderWidget header, ICreateAFilmMenu createAFilmMenu) : ICurrencyEventListener
{
    public void OnAmountAdded(double delta, double total, string currencyType, string tag)
    {
        header.Refresh();
        if (createAFilmMenu.IsVisible)
            createAFilmMenu.Refresh();
    }

    public void OnAmountSpent(double delta, double total, string currencyType, string tag) => header.Refresh();
}
