using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Releases a film that is ready.</summary>
public interface IReleasePopupController
{
    void Show(FilmController film);
}

/// <summary>Lets the player have a film finished at once.</summary>
public interface IFinishFilmPopupController
{
    void ShowMenu(FilmController film);
}
