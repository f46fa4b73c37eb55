/*
 * Refreshes the studio's header after every movement that a currency controller reports, and the
 * film creation menu too when the movement is an addition and the menu is visible.
 */
using Orvanta.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Keeps the screen true to the purse.</summary>
public sealed class CurrencyEventsListener : ICurrencyEventListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    [Inject]
    ICreateAFilmMenu CreateAFilmMenu { get; set; } = null!;

    public void OnAmountAdded(double delta, double total, string currencyType, string tag)
    {
        Header.Refresh();
        if (CreateAFilmMenu.IsVisible)
            CreateAFilmMenu.Refresh();
    }

    /// <summary>
    /// Spending leaves the creation menu as it is.
    /// </summary>
    public void OnAmountSpent(double delta, double total, string currencyType, string tag) => Header.Refresh();
}
