/*
 * Passes the start and finish of a unit on to every film in production, whichever film it was made
 * for. A finish is also counted in the statistics, may earn a cash bonus, and ends with a refresh
 * of the zone menu.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>Counts and pays every finished unit, and tells all films of it, since they share the departments.</summary>
public sealed class FilmResourcesEventsListener(
    IFilmsSystem films, KinetraStatisticsService statistics, IBonusService bonuses, ICurrencyService currencies)
    : IFilmResourcesEventsListener
{
    [Inject]
    KinetraUISystem UI { get; set; } = null!;

    public void OnFilmResourceProductionStarted(FilmResourceController filmResource)
    {
        foreach (var film in films.FilmsInProduction.Values)
            film.Resources.OnExternalFilmResourceProductionStarted(filmResource);
    }

    public void OnFilmResourceProductionFinished(FilmResourceController filmResource, int amountProduced)
    {
        statistics.SetFilmResourceCreatedStatistics(filmResource.StaticModel, amountProduced);
        foreach (var film in films.FilmsInProduction.Values)
            film.Resources.OnExternalFilmResourceProductionFinished(filmResource, amountProduced);
        // Paid once for each finish, however many units it brought; a bonus of 0 or less adds no
        // money.
        if (bonuses.GetRawFilmResourceCashBonus() is > 0 and var cash)
            currencies.AddMoney(cash, "FilmResourceGenerated", eCurrencyConcept.PASSIVE_MONEY);
        // Comes last, so the menu is refreshed after the films and the money have changed.
        UI.RefreshZoneMenu();
    }
}
