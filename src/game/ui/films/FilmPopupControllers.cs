using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Releases a film that is ready.</summary>
public interface IReleasePopupController
{
    void Show(FilmController film);
}
