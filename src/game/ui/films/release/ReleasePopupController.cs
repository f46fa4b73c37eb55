using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Releases a film that is ready.</summary>
public interface IReleasePopupController
{
    void Show(FilmController film);
}

/// <summary>Has a film's earnings worked out, once, and opens its premiere with them: what is shown there is what is paid.</summary>
public sealed class ReleasePopupController(IFilmEarningsSystem earningsSystem, ReleaseFilmMenuController premiere)
    : MenuController<ReleasePopup>, IReleasePopupController, IReleasePopupEventsListener
{
    public void Show(FilmController film)
    {
        menu.Film = film;
        menu.Refresh();
        ShowMenu();
    }

    public void OnReleaseButtonClicked()
    {
        var earnings = earningsSystem.GetFilmEarningsData(menu.Film!);
        HideMenu().OnComplete(() => premiere.Show(earnings));
    }
}
