using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Lets the player have a film finished at once.</summary>
public interface IFinishFilmPopupController
{
    void ShowMenu(FilmController film);
}

public sealed class FinishFilmPopupController(ICurrencyService currencies, UIFilmsAdapter filmsAdapter)
    : MenuController<FinishFilmPopup>, IFinishFilmPopupController, IFinishFilmPopupEventsListener
{
    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    public void ShowMenu(FilmController film)
    {
        menu.SetData(film);
        ShowMenu();
    }

    /// <summary>When the crew is faster than the loading popup, nothing is paid. Either way the popup then closes itself.</summary>
    public void OnFinishFilmButtonClicked(FilmController film)
    {
        var price = filmsAdapter.GetFinishMovieGemsCost(film);
        LoadingPopup.Show(message: null, Pay);

        void Pay()
        {
            if (film.HasFinishedProduction)
                LoadingPopup.Hide();
            else
                currencies.SpendGems(price, film.FinishFilm, isStillWanted: () => !film.HasFinishedProduction);
        }
    }

    public void OnFilmFinishedRecording()
    {
        if (uiSystem.TopMostMenu == menu && !menu.IsTransitioning)
            HideMenu();
    }
}
